/*
 * Counts the filters in the store's form snapshot and shows the number on a button of the top bar.
 * The approver counts only in the team's tab; in the other one `false` takes its place.
 */
import { FilterTopBarButton } from '@/components/lists/FilterOptions/FilterTopBarButton';
import { useRequestFiltersStore } from '@/data/requests/lists/useRequestFiltersStore';
import { getActiveFiltersCount } from '@/utils/getActiveFiltersCount';

export function RequestsV2TopBarFiltersButton({ onPress }: { onPress: () => void }) {
  const { activeTab, formValuesSnapshot } = useRequestFiltersStore();
  const { approver, locations, organizationEntities, types, statuses } = formValuesSnapshot;
  const count = getActiveFiltersCount([
    activeTab === 'team' && approver,
    locations,
    organizationEntities,
    types,
    statuses,
  ]);
  return <FilterTopBarButton count={count} onPress={onPress} />;
}
