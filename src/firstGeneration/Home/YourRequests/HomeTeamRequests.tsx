/*
 * Lists pending team requests on home and lets the viewer decide on them in place. Rows go from
 * the query through useRenewedRows to RequestStrip, which renders a TeamCard for each. An approval
 * is sent from the card itself. A rejection first goes up to the shared reason sheet, and
 * isReasonSent then reports back to the card that the reason is on its way.
 */
import { useRenewedRows } from '@/core/query/useRenewedRows';
import { HOMESCREENV2_EVENTS } from '@/core/telemetry/HOMESCREENV2_EVENTS';
import { EVERY_KIND } from '@/data/requests/lists/EVERY_KIND';
import type { RequestListFilters } from '@/data/requests/lists/getRequestListQuery';
import { useRequestsInfiniteQuery } from '@/data/requests/lists/useRequestsInfiniteQuery';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { APPROVALS_FILTER, SORT_FILTER } from '@/data/requests/requestFilters';
import {
  onApproveActionHomeScreen,
  onRejectActionHomescreen,
} from '../../data/requests/requestsListActions';
import { useHomeEvent } from '../../data/session/useHomeEvent';
import { useCanDecide } from '../../widgets/RequestRows/useCanDecide';
import { useOpenRow } from '../../widgets/RequestRows/useOpenRow';
import { useRequestsPageView } from '../../widgets/RequestRows/useRequestsPageView';
import { useRowDecision } from '../../widgets/RequestRows/useRowDecision';
import { useRowRejection } from '../../widgets/RequestRows/useRowRejection';
import { getEventDetails } from './getEventDetails';
import { HomeCardDecision } from './HomeCardDecision';
import { HomeRejectionReasonModal } from './HomeRejectionReasonModal';
import { HomeRequestListCard } from './HomeRequestListCard';
import { RequestStrip } from './RequestStrip';

/**
 * The sort order and the approver filter are taken by position, so reordering SORT_FILTER or
 * APPROVALS_FILTER changes which requests appear here.
 */
const WAITING: RequestListFilters = {
  params: EVERY_KIND,
  type: [],
  sort: SORT_FILTER[0].value,
  status: ['Pending'],
  approvers: APPROVALS_FILTER[0].value,
};

type CardProps = {
  item: RequestApprovalItem;
  isReasonSent: boolean;
  onPressCard: () => void;
  onReject: () => void;
};

/**
 * A component of its own because the hooks for deciding work on a single item and can't be called
 * inside renderCard's loop.
 */
function TeamCard({ item, isReasonSent, onPressCard, onReject }: CardProps) {
  const sendHomeEvent = useHomeEvent();
  const { approve, reject, isApproving, isRejecting } = useRowDecision(item, {
    approveRequest: onApproveActionHomeScreen,
    askReason: onReject,
    isReasonSent,
  });
  // Without the right to decide, the card gets undefined as children and falls back to its pending
  // label.
  const canDecide = useCanDecide(item);
  return (
    <HomeRequestListCard teamRequest item={item} onPressCard={onPressCard}>
      {canDecide ? (
        <HomeCardDecision
          isApproving={isApproving}
          isRejecting={isRejecting}
          onApprove={() => {
            // Sent before the approval starts, so it counts the press even if the request fails.
            // The userId stands after the spread and therefore wins over one from getEventDetails.
            sendHomeEvent(HOMESCREENV2_EVENTS.TEAM_REQUEST_CLICKED, {
              ...getEventDetails(item, 'approved'),
              // For approvals, analytics expect the id of the employee who filed the request.
              userId: item.employee?.id,
            });
            void approve();
          }}
          onReject={() => void reject()}
        />
      ) : undefined}
    </HomeRequestListCard>
  );
}

/** The team's requests that wait for the viewer's decision. */
export function HomeTeamRequests() {
  // With a staleTime of 0, cached rows count as outdated at once.
  const query = useRequestsInfiniteQuery(WAITING, true, true, true, { staleTime: 0 });
  // Each visit reloads the cards and shows placeholders meanwhile. Otherwise another request could
  // move under "Approve" while somebody presses it.
  const shown = useRenewedRows(query, true, 0);
  const open = useOpenRow(true);
  const sendHomeEvent = useHomeEvent();
  // One rejection state serves all cards. The sheet is rendered beside the strip, so it doesn't
  // disappear with a card that leaves the list.
  const rejection = useRowRejection(onRejectActionHomescreen);
  useRequestsPageView(true);
  // The action is limited to "rejected" because approvals are tracked in TeamCard with a different
  // userId.
  const track = (item: RequestApprovalItem, action?: 'rejected') =>
    sendHomeEvent(HOMESCREENV2_EVENTS.TEAM_REQUEST_CLICKED, getEventDetails(item, action));
  return (
    <>
      <RequestStrip
        query={shown}
        rows={shown.data ?? []}
        renderCard={(item) => (
          <TeamCard
            item={item}
            isReasonSent={rejection.isReasonSent(item)}
            onPressCard={() => {
              open(item);
              track(item);
            }}
            onReject={() => {
              rejection.ask(item);
              track(item, 'rejected');
            }}
          />
        )}
      />
      <HomeRejectionReasonModal
        sheetRef={rejection.sheetRef}
        requestId={rejection.requestId}
        isLoading={rejection.isLoading}
        closeModal={rejection.dismiss}
        onDismiss={rejection.onDismiss}
        onReject={(reason) => void rejection.reject(reason)}
      />
    </>
  );
}
