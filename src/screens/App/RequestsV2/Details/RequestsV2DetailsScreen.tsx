import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { OpenRequestScreen } from '@/requests/details/OpenRequestScreen';
import { RequestsV2DetailsInfoScreen } from '@/requests/details/RequestsV2DetailsInfoScreen';
import { RequestsV2DetailsTopTabs } from '@/requests/details/RequestsV2DetailsTopTabs';

/** The details of a request: its data, its history and the actions that the viewer may take. */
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
      {/* The key resets scroll position and typed text when another request opens in the same
          screen. */}
      <RequestsV2DetailsTopTabs key={requestId} InfoScreen={RequestsV2DetailsInfoScreen} />
    </OpenRequestScreen>
  );
}
