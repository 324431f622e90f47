import { useState } from 'react';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { TopBarButton } from '@/components/frames/ScreenLayout/TopBarButton';
import type { RequestSubmissionScreenParams } from '@/core/navigation/RouteParams';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { getRequestKindLabel } from '@/data/requests/getRequestKindLabel';
import { Empty } from '@/design-system/Empty/Empty';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { findRequestForm } from '@/requests/form/requestForms';

/**
 * Shows the form of the request's kind, to file a new request or to change or correct an existing
 * one.
 */
export default function RequestSubmissionScreen({ route }: ScreenProps<'RequestSubmissionScreen'>) {
  const { params } = route;
  const [opening, setOpening] = useState({ params, count: 0 });
  // Another request may be opened while this screen is on top. The new key resets the form, so that
  // nothing entered for the previous request remains in it.
  if (opening.params !== params) setOpening({ params, count: opening.count + 1 });
  return <RequestHost key={opening.count} params={params} />;
}

function RequestHost({ params }: { params: RequestSubmissionScreenParams }) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const [hasItems, setHasItems] = useState(false);
  const { requestType, form: Form, hasAddButton } = findRequestForm(params) ?? {};
  return (
    <ScreenLayout
      topBarLabel={useTitle(params, requestType)}
      topBarChildren={
        hasAddButton && (
          <TopBarButton
            icon={IconEnum.Plus}
            accessibilityLabel={t('add')}
            disabled={!canAdd(params, hasItems)}
            onPress={() => setIsOpen(true)}
          />
        )
      }
    >
      {Form ? (
        <Form params={params} adding={{ isOpen, setIsOpen, setHasItems }} />
      ) : (
        <Empty title={t('not_available')} />
      )}
    </ScreenLayout>
  );
}

/**
 * With the type "OvertimeRequest", the button also adds the first day, but approvers can't add
 * days. In other forms it only adds further items.
 */
const canAdd = (
  { request_type, isOvertimeCompensationEdit }: RequestSubmissionScreenParams,
  hasItems: boolean,
) => (request_type === 'OvertimeRequest' ? !isOvertimeCompensationEdit : hasItems);

function useTitle(
  { leaveRequest, requestDetails, screenTitle, request_type }: RequestSubmissionScreenParams,
  requestType: string | undefined,
): string {
  const { t, tText } = useTranslation();
  if (leaveRequest === 'extend') return tText('Leave Extension');
  // A request type without a translation of its own is called by the label of its kind.
  const label = getRequestKindLabel(requestType);
  const name = tText(request_type, { defaultText: label && t(label) });
  return requestDetails?.request_type_i18n || screenTitle || name;
}
