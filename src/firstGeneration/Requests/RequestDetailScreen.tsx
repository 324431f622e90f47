import { View } from 'react-native';
import { CustomHeader } from '@/components/frames/CustomHeader/CustomHeader';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { getRequestKindLabel } from '@/data/requests/getRequestKindLabel';
import { getOpenedRequestId } from '@/data/requests/navigateToRequestDetailsScreen';
import { globalStyles } from '@/design-system/layout/globalStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { DetailsFallback } from '@/requests/details/DetailsFallback';
import { DetailsLookProvider } from '@/requests/details/DetailsLook';
import { OpenRequestProvider } from '@/requests/details/OpenRequestContext';
import { useOpenedRequest } from '@/requests/details/useOpenedRequest';
import { useRequestPageView } from '@/requests/details/useRequestPageView';
import { FIRST_GENERATION_LOOK } from './details/FIRST_GENERATION_LOOK';
import { getFirstGenerationView } from './kinds/firstGenerationViews';

/** Shows the details of a request of any kind. */
export default function RequestDetailScreen({ route }: ScreenProps<'RequestDetailScreen'>) {
  const { t } = useTranslation();
  const { request_detail, sehaHrList } = route.params;
  const opening = {
    requestId: getOpenedRequestId(request_detail),
    employeeId: request_detail.employee?.id,
    requestType: request_detail.request_type,
    openedWith: request_detail,
    isFromTeamList: sehaHrList === true,
  };
  const { request, error, isFetching, refetch } = useOpenedRequest(opening);
  useRequestPageView(opening, request?.details, { isFirstGeneration: true });
  const Details = getFirstGenerationView(request?.details.request_type);
  // Notifications open requests without a label, so the catalogue's label is the title until the
  // request has loaded.
  const label = getRequestKindLabel(request_detail.request_type);
  const title =
    request_detail.request_type_i18n || request?.details.request_type_i18n || (label && t(label));

  return (
    <View style={globalStyles.container}>
      <CustomHeader canGoBack title={title ?? undefined} />
      {request ? (
        <OpenRequestProvider value={request}>
          <DetailsLookProvider value={FIRST_GENERATION_LOOK}>
            <Details key={request.details.id} />
          </DetailsLookProvider>
        </OpenRequestProvider>
      ) : (
        <DetailsFallback error={error} onRetry={isFetching ? undefined : () => void refetch()} />
      )}
    </View>
  );
}
