/*
 * Draws the top bar's filter button from the shared filter store. The count of active filters
 * picks the icon and decides whether a badge appears: at 0 the plain icon stands alone, at 2 the
 * solid icon carries a badge with 2.
 */
import { TopBarButton } from '@/components/ScreenLayout/TopBarButton';
import { useRequestFiltersStore } from '@/data/requests/lists/useRequestFiltersStore';
import { Badge } from '@/design-system/Badge/Badge';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { getActiveFiltersCount } from '@/utils/getActiveFiltersCount';

/** Says how many choices narrow the list that is shown. */
export function RequestsV2TopBarFiltersButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { activeTab, formValuesSnapshot } = useRequestFiltersStore();
  const { approver, locations, organizationEntities, types, statuses } = formValuesSnapshot;
  // The approver is passed on for the team tab alone. On 'my' its entry is false, even if an
  // approver is still held in the snapshot.
  const count = getActiveFiltersCount([
    activeTab === 'team' && approver,
    locations,
    organizationEntities,
    types,
    statuses,
  ]);
  return (
    <TopBarButton
      icon={count > 0 ? IconEnum.FilterSolid : IconEnum.Filter}
      accessibilityLabel={t('label.filters')}
      onPress={onPress}
    >
      {count > 0 ? <Badge size="s" text={count} /> : null}
    </TopBarButton>
  );
}
