/*
 * Filters the items by the typed search and hands the remaining rows to the list. The search text
 * lives here, so it lasts as long as this component stays mounted. The same trimmed text serves as
 * the title for a new item when nothing matches.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { matchesFilterQuery } from '@/utils/findText';
import { SearchBar } from '../../lists/SearchBar/SearchBar';
import type { SelectSheetItem } from './SelectSheetItem';
import { type ChoicesQuery, SelectSheetList } from './SelectSheetList';

type Props<Item> = {
  data: readonly Item[];
  query?: ChoicesQuery;
  selected: Item | undefined;
  /**
   * Without a search the text stays empty, so the list gets an empty `newTitle` and offers no
   * creation, even with `onCreateNew`.
   */
  hasSearch: boolean;
  sectionLabel?: string;
  onPick: (item: Item) => void;
  onCreateNew?: (title: string) => void;
};

export function SelectSheetContent<Item extends SelectSheetItem>({
  data,
  hasSearch,
  sectionLabel,
  ...list
}: Props<Item>) {
  const { t } = useTranslation();
  const [search, setSearch] = useState('');
  // Trimmed once for both uses: " Travel " filters by "Travel" and would create "Travel". The
  // search bar keeps the text as typed.
  const wanted = search.trim();
  const rows = data.filter(({ title }) => matchesFilterQuery(wanted, title));
  return (
    <View style={hasSearch ? styles.tall : styles.short}>
      {hasSearch ? (
        <View style={styles.search}>
          {sectionLabel ? (
            <Typography variant="labelMedium" appearance="tertiary">
              {sectionLabel}
            </Typography>
          ) : null}
          <SearchBar
            value={search}
            onChangeText={setSearch}
            placeholder={t('spend.placeholder.search')}
          />
        </View>
      ) : null}
      <SelectSheetList {...list} rows={rows} newTitle={wanted} />
    </View>
  );
}

/**
 * The list needs a bounded height to scroll: `tall` takes the space its parent has, `short` brings
 * its own 320.
 */
const styles = StyleSheet.create({
  tall: { flex: 1 },
  short: { height: 320 },
  search: { gap: 8, paddingHorizontal: layoutPadding, paddingBottom: 12 },
});
