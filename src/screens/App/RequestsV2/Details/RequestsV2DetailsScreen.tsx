import { useEffect } from 'react';
import { ScreenLayout } from '@/components/ScreenLayout/ScreenLayout';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useRequestDetailsQuery } from '@/data/requests/requestQueries';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { Empty } from '@/design-system/Empty/Empty';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsTopBarButtons } from './actions/RequestsV2DetailsTopBarButtons';
import { DetailsFallback } from './DetailsFallback';
import { OpenRequestProvider } from './OpenRequestContext';
import { preloadRequestDetailsView } from './RequestsV2DetailsInfoScreen';
import { RequestsV2DetailsTopTabs } from './RequestsV2DetailsTopTabs';

const { flex, justifyCenter } = layoutSharedStyles;

/** One request: its facts, what has happened to it, and what the viewer may do. */
export default function RequestsV2DetailsScreen({ route }: ScreenProps<'RequestsV2DetailsScreen'>) {
  const { requestId, requestType, sehaHrList, commentSentAt } = route.params;
  const { t } = useTranslation();
  const userId = useCurrentUser((user) => user?.id);
  const requestParams = {
    request_id: requestId,
    employee_id: route.params.employeeId ?? userId ?? 0,
  };
  const { data, isFetching, isError, refetch } = useRequestDetailsQuery(requestParams);

  useEffect(() => {
    // The view itself says when it can't be had.
    preloadRequestDetailsView(requestType)?.catch(() => {});
  }, [requestType]);

  if (data?.id) {
    const details = { ...data, request_type: data.request_type || requestType };
    return (
      <OpenRequestProvider
        value={{
          details,
          requestParams,
          isFromTeamList: sehaHrList === true,
          commentSentAt,
          refetch,
        }}
      >
        <ScreenLayout
          topBarLabel={data.request_type_i18n}
          topBarChildren={<RequestsV2DetailsTopBarButtons />}
        >
          {/* Another request on this screen begins anew, without what was scrolled or typed. */}
          <RequestsV2DetailsTopTabs key={data.id} />
        </ScreenLayout>
      </OpenRequestProvider>
    );
  }
  return (
    <ScreenLayout>
      {isFetching || isError ? (
        <DetailsFallback onRetry={isFetching ? undefined : () => void refetch()} />
      ) : (
        <Empty title={t('empty_state.no_results_found')} style={[flex, justifyCenter]} />
      )}
    </ScreenLayout>
  );
}
