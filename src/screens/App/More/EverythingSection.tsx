/*
 * Shows the menu items as a grid of featured cards above a grid of regular ones, or a message when
 * the search leaves no items. Presses are reported to the parent by item id.
 */
import { StyleSheet, View } from 'react-native';
import { EmptyState } from '@/design-system/Empty/EmptyState';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import type { EverythingItem, EverythingItemId } from './everythingItems';
import { MoreItemCard } from './MoreItemCard';

type Props = {
  items: readonly EverythingItem[];
  /** The search text that the items match. */
  query: string;
  onPressItem: (id: EverythingItemId) => void;
};

export function EverythingSection({ items, query, onPressItem }: Props) {
  const { t } = useTranslation();
  // Two grids keep a regular card from filling up a row of featured ones. An empty grid has no
  // `grid[0]` and renders nothing, so it adds no extra gap. The order of the items within each
  // grid is kept.
  const grids = [items.filter(({ featured }) => featured), items.filter((item) => !item.featured)];
  return (
    <View style={styles.section}>
      <Typography variant="titleMedium">{t('everything')}</Typography>
      {grids.map(
        (grid) =>
          grid[0] && (
            <View key={grid[0].id} style={styles.grid}>
              {grid.map((item) => (
                <MoreItemCard key={item.id} item={item} onPress={() => onPressItem(item.id)} />
              ))}
            </View>
          ),
      )}
      {items.length === 0 && (
        <EmptyState title={t('label.no_matches_for_value', { value: query.trim() })} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, rowGap: 12 },
});
