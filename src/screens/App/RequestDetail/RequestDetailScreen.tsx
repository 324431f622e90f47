import { useEffect } from 'react';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { getOpenedRequestId } from '@/data/requests/navigateToRequestDetailsScreen';
import { useOpenRequest } from '@/requests/details/OpenRequestContext';
import { OpenRequestScreen } from '@/requests/details/OpenRequestScreen';
import { RequestsV2DetailsTopTabs } from '@/requests/details/RequestsV2DetailsTopTabs';
import { getRequestView } from '@/requests/details/requestViews';

/** One request of a kind that the second-generation details don't show. */
export default function RequestDetailScreen({ route }: ScreenProps<'RequestDetailScreen'>) {
  const { request_detail, sehaHrList, commentSentAt } = route.params;
  const requestId = getOpenedRequestId(request_detail);
  const requestType = request_detail.request_type;
  const { View, hasTabs } = getRequestView(requestType);

  useEffect(() => {
    // The view itself says when it can't be had.
    View.preload().catch(() => {});
  }, [View]);

  return (
    <OpenRequestScreen
      requestId={requestId}
      employeeId={request_detail.employee?.id}
      requestType={requestType}
      openedWith={request_detail}
      isFromTeamList={sehaHrList === true}
      commentSentAt={commentSentAt}
    >
      {hasTabs ? (
        <RequestsV2DetailsTopTabs
          key={requestId}
          InfoScreen={RequestDetailInfo}
          infoLabel="requestDetails"
          activityLabel="workflow_comments"
        />
      ) : (
        <View key={requestId} />
      )}
    </OpenRequestScreen>
  );
}

function RequestDetailInfo() {
  const { View } = getRequestView(useOpenRequest().details.request_type);
  return <View />;
}
