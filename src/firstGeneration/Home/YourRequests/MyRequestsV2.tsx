/*
 * Shows the employee's own pending requests on home. It loads requests without a status filter,
 * keeps the pending ones on the device and leaves loading, failure and empty states to
 * RequestStrip. The cards get no children, so they show the pending label instead of decision
 * buttons.
 */
import { HOMESCREENV2_EVENTS } from '@/core/telemetry/HOMESCREENV2_EVENTS';
import { EVERY_KIND } from '@/data/requests/lists/EVERY_KIND';
import type { RequestListFilters } from '@/data/requests/lists/getRequestListQuery';
import { useRequestsInfiniteQuery } from '@/data/requests/lists/useRequestsInfiniteQuery';
import { useHomeEvent } from '../../data/session/useHomeEvent';
import { useOpenRow } from '../../widgets/RequestRows/useOpenRow';
import { useRequestsPageView } from '../../widgets/RequestRows/useRequestsPageView';
import { getEventDetails } from './getEventDetails';
import { HomeRequestListCard } from './HomeRequestListCard';
import { RequestStrip } from './RequestStrip';

const ALL: RequestListFilters = { params: EVERY_KIND, type: [], sort: '', status: [] };

/** The employee's own pending requests. */
export function MyRequestsV2() {
  const query = useRequestsInfiniteQuery(ALL, true, false, false, { staleTime: 0 });
  const open = useOpenRow(false);
  const sendHomeEvent = useHomeEvent();
  useRequestsPageView(false);
  // The filter runs before RequestStrip limits the number of cards, so finished requests don't use
  // up places: of ten loaded rows with three pending, three cards appear. A row without a request
  // is dropped.
  return (
    <RequestStrip
      query={query}
      rows={(query.data ?? []).filter(({ request }) => request?.status === 'pending')}
      renderCard={(item) => (
        <HomeRequestListCard
          teamRequest={false}
          item={item}
          onPressCard={() => {
            open(item);
            sendHomeEvent(HOMESCREENV2_EVENTS.REQUEST_CLICKED, getEventDetails(item));
          }}
        />
      )}
    />
  );
}
