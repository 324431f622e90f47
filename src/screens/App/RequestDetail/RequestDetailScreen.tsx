/*
 * Opens a request from the route parameters and picks its presentation by request type. The
 * surrounding OpenRequestScreen receives the identity and the data the request was opened with,
 * and inside it come either tabs with details and activity or a single view.
 */
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { getOpenedRequestId } from '@/data/requests/navigateToRequestDetailsScreen';
import { OpenRequestScreen } from '@/requests/details/OpenRequestScreen';
import { RequestsV2DetailsInfoScreen } from '@/requests/details/RequestsV2DetailsInfoScreen';
import { RequestsV2DetailsTopTabs } from '@/requests/details/RequestsV2DetailsTopTabs';
import { getRequestView } from '@/requests/details/requestViews';

/**
 * Shows a request of any kind. Notifications open most kinds here; lists only those without newer
 * details.
 */
export default function RequestDetailScreen({ route }: ScreenProps<'RequestDetailScreen'>) {
  const { request_detail, sehaHrList, commentSentAt } = route.params;
  const requestId = getOpenedRequestId(request_detail);
  const requestType = request_detail.request_type;
  // The capitalised name is required, because JSX treats a lowercase tag as a built-in element.
  const { View, hasTabs } = getRequestView(requestType);

  // Both variants are keyed by the request id, so switching to another request on this screen
  // mounts them anew and no local state carries over.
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
          InfoScreen={RequestsV2DetailsInfoScreen}
          infoLabel="requestDetails"
          activityLabel="workflow_comments"
        />
      ) : (
        <View key={requestId} />
      )}
    </OpenRequestScreen>
  );
}
