/*
 * Feeds one row of request cards on home, for either the employee or the team. `isTeamMode` picks
 * the filters, the title, the list that the title opens and the empty text. The query goes through
 * `useRenewedRows`, and its state and rows are handed to `HomeSection`, which decides what is
 * visible. The press handlers given to a card do nothing but track the press.
 */
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useRenewedRows } from '@/core/query/useRenewedRows';
import { useAnalytics } from '@/core/telemetry/useAnalytics';
import { useCurrencyListQuery } from '@/data/finance/currencyQueries';
import type { RequestListFilters } from '@/data/requests/lists/getRequestListQuery';
import { useRequestsInfiniteQuery } from '@/data/requests/lists/useRequestsInfiniteQuery';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import type { FilterStatus } from '@/data/requests/RequestStatus';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsListItem } from '@/requests/lists/RequestsListItem/RequestsListItem';
import { RequestsListItemSkeleton } from '@/requests/lists/RequestsListItem/RequestsListItemSkeleton';
import { ROW_DECISIONS } from '@/requests/lists/ROW_DECISIONS';
import { HomeEvents } from '../HomeEvents';
import { HomeSection } from '../HomeSection/HomeSection';

/**
 * `satisfies` makes the type check fail when `FilterStatus` gains a status that has no entry here,
 * so somebody has to decide whether home shows it.
 */
const IS_SHOWN = {
  Approved: true,
  Pending: true,
  'Pending for Correction': true,
  Rejected: false,
  Cancelled: false,
  Expired: false,
} satisfies Record<FilterStatus, boolean>;

/**
 * `flatMap` drops a status whose flag is false, because an empty array adds nothing to the result.
 * With the flags above, the filter is `['Approved', 'Pending', 'Pending for Correction']`, in the
 * order of the keys.
 */
const MINE: RequestListFilters = {
  sort: 'desc',
  status: Object.entries(IS_SHOWN).flatMap(([status, isShown]) => (isShown ? status : [])),
};
/**
 * Built once outside the component, like `MINE`, so that the query gets the same object on every
 * render.
 */
const TEAM: RequestListFilters = { sort: 'desc', status: ['Pending'], approvers: 'self' };

/**
 * The employee's newest requests, or the team's newest ones that wait for the employee's decision.
 */
export function HomeRequestsSection({ isTeamMode }: { isTeamMode: boolean }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { trackEvent } = useAnalytics();
  const { data: currencies } = useCurrencyListQuery();
  const query = useRenewedRows(
    useRequestsInfiniteQuery(isTeamMode ? TEAM : MINE, true, isTeamMode),
    isTeamMode,
  );

  // `void` drops the result, so a press never waits for the tracking. An item without a `request`
  // is still tracked, with an undefined status.
  const track = (event: string, { request, request_type }: RequestApprovalItem) =>
    void trackEvent(event, {
      status: request?.status,
      requestType: request_type,
      isTeamCard: isTeamMode,
    });

  // Until there is data, the list is empty. `HomeSection` tells that apart from a truly empty list
  // by the flags of the query. The key falls back to the id of the inner `request` when the item
  // has no `id` of its own.
  return (
    <HomeSection
      title={t(isTeamMode ? 'label.team_requests' : 'label.my_requests')}
      onTitlePress={() => {
        navigation.navigate('RequestsTabsScreen', {
          screen: isTeamMode ? 'RequestsV2ListTeamScreen' : 'RequestsV2ListMyScreen',
          // Passed explicitly to overwrite the parameters of an earlier visit.
          requestType: undefined,
          resetRequests: undefined,
        });
        void trackEvent(HomeEvents.RequestTitleButtonClicked);
      }}
      query={query}
      items={query.data ?? []}
      keyExtractor={({ id, request }) => String(id || request?.id)}
      decisions={ROW_DECISIONS}
      renderItem={(item, style) => (
        <RequestsListItem
          item={item}
          isTeamRequest={isTeamMode}
          currencyList={currencies}
          containerStyle={style}
          onPress={() => track(HomeEvents.RequestCardClicked, item)}
          onApprovePress={() => track(HomeEvents.RequestApproveClicked, item)}
          onRejectPress={() => track(HomeEvents.RequestRejectClicked, item)}
        />
      )}
      renderSkeleton={(style) => (
        <RequestsListItemSkeleton isTeamRequest={isTeamMode} containerStyle={style} />
      )}
      emptyText={t(isTeamMode ? 'empty_state.no_more_requests' : 'youDidntCreateAnyRequestsYet')}
    />
  );
}
