/*
 * Connects the store of filters and searches, the paged query and the generic `PagedList` into one
 * list of requests. The store's values become the parameters of the query; its rows pass through
 * `useRenewedRows` before they are shown, and a new search text goes back to the store, which
 * starts the path again. The team's list and the user's own share the store but have separate
 * search texts.
 */
import { PagedList } from '@/components/lists/PagedList/PagedList';
import { searchedListStyles } from '@/components/lists/PagedList/searchedListStyles';
import { useRenewedRows } from '@/core/query/useRenewedRows';
import { useCurrencyListQuery } from '@/data/finance/currencyQueries';
import { useFiledAt, useIsNewRequestAwaited } from '@/data/requests/lists/useIsNewRequestAwaited';
import {
  getTabFilters,
  hasDefaultFilters,
  useRequestFiltersStore,
} from '@/data/requests/lists/useRequestFiltersStore';
import {
  getRequestRowKey,
  useRequestsInfiniteQuery,
} from '@/data/requests/lists/useRequestsInfiniteQuery';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { isActionable } from '@/data/requests/rights/isWaitingFor';
import { useAboveTabBarThemedStyles } from '@/design-system/layout/useAboveTabBarThemedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsListItem } from './RequestsListItem/RequestsListItem';
import { RequestsListItemSkeleton } from './RequestsListItem/RequestsListItemSkeleton';
import { ROW_DECISIONS } from './ROW_DECISIONS';

/** The list may reuse cards only for rows of the same type: with or without buttons. */
const getRowType = (item: RequestApprovalItem) => String(isActionable(item));

/** The list of the team's requests, or of the user's own, with its filters and its search. */
export function RequestsV2List({ isTeam }: { isTeam: boolean }) {
  const { t } = useTranslation();
  const { themedStyles } = useAboveTabBarThemedStyles();
  // The same name is used to read the text and to write it, so typing in one list leaves the
  // search of the other alone.
  const searchName = isTeam ? 'teamSearch' : 'mySearch';
  const filters = useRequestFiltersStore();
  // `appliedFilters` is handed to the list as JSON, so equal filters give an equal string even
  // when the store holds a new object.
  const { activeTab, appliedFilters, setSearch } = filters;
  const search = filters[searchName];
  // Undefined until the currencies have loaded; the rows are drawn without waiting for them.
  const { data: currencies } = useCurrencyListQuery();
  // The query depends on the tab twice: `isTeam` chooses what is loaded, while `activeTab` only
  // decides whether this list follows the changes of the cache.
  const query = useRequestsInfiniteQuery(
    getTabFilters(filters, isTeam),
    true,
    isTeam,
    false,
    // The hidden tab doesn't re-render.
    { subscribed: isTeam === (activeTab === 'team') },
  );
  // A row is announced only in the user's own list, without a search and with default filters.
  // Under other conditions the new request might not belong to the rows shown, and its place would
  // wait in vain.
  const isNewAwaited = useIsNewRequestAwaited(query);
  const filedAt = useFiledAt(isTeam);
  // The list gets this result both as its query and as its rows, so the two agree. The check for
  // an awaited request above works with the query itself.
  const shown = useRenewedRows(query, isTeam);
  return (
    <PagedList
      query={shown}
      isRowAwaited={isNewAwaited && !isTeam && !search && hasDefaultFilters(appliedFilters)}
      addedAt={filedAt}
      rows={shown.data}
      getKey={getRequestRowKey}
      renderRow={(item) => (
        <RequestsListItem item={item} isTeamRequest={isTeam} currencyList={currencies} />
      )}
      getRowType={getRowType}
      decisions={ROW_DECISIONS}
      placeholder={<RequestsListItemSkeleton isTeamRequest={isTeam} />}
      search={{
        value: search,
        // The name has to be passed along because the store keeps both texts.
        onSearch: (text) => setSearch(text, searchName),
        resets: filters.resets,
        placeholder: `${t('placeholder.search_by_employee_name_id_or_iqama')}...`,
        style: searchedListStyles.search,
      }}
      filters={JSON.stringify(appliedFilters)}
      empty={{
        title: t('empty_state.no_results_found'),
        description: t('label.filter.no_results_found.description'),
      }}
      contentContainerStyle={[themedStyles.aboveTabBarHorizontalPT12Grow, searchedListStyles.rows]}
    />
  );
}
