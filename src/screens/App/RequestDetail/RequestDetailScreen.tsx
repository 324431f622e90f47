import { useEffect } from 'react';
import { useOpenRequest } from '@/components/Requests/Details/OpenRequestContext';
import { OpenRequestScreen } from '@/components/Requests/Details/OpenRequestScreen';
import { RequestsV2DetailsTopTabs } from '@/components/Requests/Details/RequestsV2DetailsTopTabs';
import { getRequestView } from '@/components/Requests/Details/requestViews';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { getOpenedRequestId } from '@/data/requests/navigateToRequestDetailsScreen';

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
