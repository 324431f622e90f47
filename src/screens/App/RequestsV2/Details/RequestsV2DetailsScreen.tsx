import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { OpenRequestScreen } from '@/requests/details/OpenRequestScreen';
import { RequestsV2DetailsInfoScreen } from '@/requests/details/RequestsV2DetailsInfoScreen';
import { RequestsV2DetailsTopTabs } from '@/requests/details/RequestsV2DetailsTopTabs';

/** One request: its facts, what has happened to it, and what the viewer may do. */
export default function RequestsV2DetailsScreen({ route }: ScreenProps<'RequestsV2DetailsScreen'>) {
  const { requestId, employeeId, requestType, sehaHrList, commentSentAt } = route.params;

  return (
    <OpenRequestScreen
      requestId={requestId}
      employeeId={employeeId}
      requestType={requestType}
      isFromTeamList={sehaHrList === true}
      commentSentAt={commentSentAt}
    >
      {/* Another request on this screen begins anew, without what was scrolled or typed. */}
      <RequestsV2DetailsTopTabs key={requestId} InfoScreen={RequestsV2DetailsInfoScreen} />
    </OpenRequestScreen>
  );
}
