import { StyleSheet, View } from 'react-native';
import { PagedList } from '@/components/lists/PagedList/PagedList';
import { useCurrencyListQuery } from '@/data/finance/currencyQueries';
import {
  getTabFilters,
  useRequestFiltersStore,
} from '@/data/requests/lists/useRequestFiltersStore';
import {
  getRequestRowKey,
  useRequestsInfiniteQuery,
} from '@/data/requests/lists/useRequestsInfiniteQuery';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useAboveTabBarThemedStyles } from '@/design-system/layout/useAboveTabBarThemedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsListItem } from './RequestsListItem/RequestsListItem';
import { RequestsListItemSkeleton } from './RequestsListItem/RequestsListItemSkeleton';
import { isActionable } from './RequestsListItem/requestItemBadges';
import { ROW_DECISIONS } from './ROW_DECISIONS';

/** For recycling: cards with buttons aren't reused for cards without. */
const getRowType = (item: RequestApprovalItem) => String(isActionable(item));

/** The requests of a team, or one's own, as the filters and the search of that list have them. */
export function RequestsV2List({ isTeam }: { isTeam: boolean }) {
  const { t } = useTranslation();
  const { themedStyles } = useAboveTabBarThemedStyles();
  const searchName = isTeam ? 'teamSearch' : 'mySearch';
  const filters = useRequestFiltersStore();
  const { activeTab, appliedFilters, setSearch } = filters;
  const search = filters[searchName];
  const { data: currencies } = useCurrencyListQuery();
  const query = useRequestsInfiniteQuery(
    getTabFilters(filters, isTeam),
    true,
    isTeam,
    false,
    // The hidden tab doesn't re-render.
    { subscribed: isTeam === (activeTab === 'team') },
  );
  return (
    <View style={styles.screen}>
      <PagedList
        query={query}
        rows={query.data}
        getKey={getRequestRowKey}
        renderRow={(item) => (
          <RequestsListItem item={item} isTeamRequest={isTeam} currencyList={currencies} />
        )}
        getRowType={getRowType}
        decisions={ROW_DECISIONS}
        placeholder={<RequestsListItemSkeleton isTeamRequest={isTeam} />}
        search={{
          value: search,
          onSearch: (text) => setSearch(text, searchName),
          resets: filters.resets,
          placeholder: `${t('placeholder.search_by_employee_name_id_or_iqama')}...`,
          style: styles.search,
        }}
        filters={JSON.stringify(appliedFilters)}
        empty={{
          title: t('empty_state.no_results_found'),
          description: t('label.filter.no_results_found.description'),
        }}
        contentContainerStyle={[themedStyles.aboveTabBarHorizontalPT12Grow, styles.rows]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: 12 },
  // Rows pass at a distance from the field, and begin at twelve.
  search: { marginHorizontal: layoutPadding, marginBottom: 8 },
  rows: { paddingTop: 4 },
});
