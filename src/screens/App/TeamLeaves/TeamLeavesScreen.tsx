/*
 * Shows a team's leaves as tabs above one paged list. `useTeamLeaves` turns the route's params
 * into the list's query, its empty state and the props of the tab bar, so the choice of tab and
 * the rows come from the same hook.
 */
import { StyleSheet } from 'react-native';
import { CustomTabView } from '@/components/frames/CustomTabView/CustomTabView';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { PagedList } from '@/components/lists/PagedList/PagedList';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { getRequestRowKey } from '@/data/requests/lists/useRequestsInfiniteQuery';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsListItem } from '@/requests/lists/RequestsListItem/RequestsListItem';
import { RequestsListItemSkeleton } from '@/requests/lists/RequestsListItem/RequestsListItemSkeleton';
import { ROW_DECISIONS } from '@/requests/lists/ROW_DECISIONS';
import { useTeamLeaves } from '@/requests/lists/useTeamLeaves';

/** The team's pending leave requests and approved leaves. */
export default function TeamLeavesScreen({ route }: ScreenProps<'TeamLeavesScreen'>) {
  const { t } = useTranslation();
  const { paddingBottom } = useSafeAreaStyles();
  // Whatever isn't named here goes to the tab bar unchanged, so a new field in the hook's result
  // becomes a prop of `CustomTabView`.
  const { query, empty, ...tabs } = useTeamLeaves(route.params);
  // The selected tab is the key of the list, so a change of tab mounts a new list. Without the
  // key, React would keep the old one, with its scroll position, for the other tab's rows.
  return (
    <ScreenLayout topBarLabel={t('label.team_leaves')}>
      <CustomTabView {...tabs} />
      <PagedList
        key={tabs.selectedTab}
        query={query}
        rows={query.data}
        getKey={getRequestRowKey}
        renderRow={(item) => <RequestsListItem item={item} isTeamRequest />}
        decisions={ROW_DECISIONS}
        placeholder={<RequestsListItemSkeleton isTeamRequest />}
        empty={empty}
        contentContainerStyle={[styles.rows, paddingBottom]}
      />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  rows: { paddingTop: 12, paddingHorizontal: layoutPadding },
});
