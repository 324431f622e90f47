/*
 * Opens the form for a document request, either empty or filled from an existing request that the
 * route passes along. The route's parameters decide whose request it is and which of the two
 * variants of the form appears.
 */
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { getPath } from '@/core/telemetry/getPath';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { usePageView } from '@/data/session/usePageView';
import { useTranslation } from '@/i18n/useTranslation';
import { DocumentRequestForm } from '@/requests/kinds/Document/DocumentRequestForm';
import { isIdentityRequest } from '@/requests/kinds/Document/documentForm';

export default function DocumentRequestScreen({ route }: ScreenProps<'DocumentRequestScreen'>) {
  const { t } = useTranslation();
  const signedIn = useCurrentUser();
  const { type, identification_info, address, requestDetails: request } = route.params;
  const requester = request?.employee && { id: request.employee.id };
  // The explicit user wins, then the employee of the existing request, then the signed-in user.
  // Somebody who opens another person's request thus sees it under that person's id and not their
  // own.
  const user = route.params.user ?? requester ?? signedIn;
  usePageView('DocumentRequestScreen', getPath.DocumentRequestScreen, user?.id);
  // Without an id only the top bar is shown. An existing request tells by itself whether it
  // concerns identity papers; the route's `type` counts only for a new one.
  return (
    <ScreenLayout topBarLabel={t('document_Request')}>
      {user?.id !== undefined && (
        <DocumentRequestForm
          user={{ ...user, id: user.id }}
          isIdentity={request ? isIdentityRequest(request) : type === 'ID/iqama-passport'}
          identification={identification_info}
          address={address}
          request={request}
        />
      )}
    </ScreenLayout>
  );
}
