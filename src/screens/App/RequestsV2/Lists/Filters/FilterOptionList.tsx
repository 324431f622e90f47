/*
 * Draws the choices of one filter category as a virtualized list of headings and options. Options
 * write to the form through `control`, so the list holds no choice itself. The caller decides
 * between radio buttons and checkboxes for the whole list.
 */
import { use } from 'react';
import type { Control } from 'react-hook-form';
import { FlatList, StyleSheet } from 'react-native';
import { SheetScrollContext } from '@/components/BottomSheetModal/SheetScrollView';
import { FilterCheckboxItem } from '@/components/FilterOptions/FilterCheckboxItem';
import { FilterRadioItem } from '@/components/FilterOptions/FilterRadioItem';
import type { RequestListFilterFormValues } from '@/data/requests/lists/requestListFilterValues';
import { Empty } from '@/design-system/Empty/Empty';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { type FilterSheetItem, isOption } from './getFilterSheetItems';

type Props = {
  control: Control<RequestListFilterFormValues>;
  items: readonly FilterSheetItem[];
  isRadio: boolean;
  isNullable?: boolean;
};

export function FilterOptionList({ control, items, isRadio, isNullable }: Props) {
  const { t } = useTranslation();
  // Scroll component offered by the surrounding sheet, if there is one. Without it,
  // `renderScrollComponent` gets an empty value and `FlatList` falls back to its own.
  const Scroll = use(SheetScrollContext);

  const renderItem = ({ item }: { item: FilterSheetItem }) => {
    // Headings and options share one array; this check also narrows the type, so `item` is an
    // option below.
    if (!isOption(item)) {
      return (
        <Typography variant="titleMedium" style={styles.heading}>
          {item.label}
        </Typography>
      );
    }
    return isRadio ? (
      <FilterRadioItem control={control} item={item} isNullable={isNullable} />
    ) : (
      <FilterCheckboxItem control={control} item={item} />
    );
  };

  // Option keys join field and value, for example `types.5`, so equal values of two fields don't
  // collide. Headings use their label, which must be unique in the list. `windowSize` 5 keeps
  // about two screens mounted on either side of the visible one, and 'handled' lets a tap reach an
  // option while the keyboard is open.
  return (
    <FlatList
      data={items}
      keyExtractor={(item) => (isOption(item) ? `${item.fieldPath}.${item.value}` : item.label)}
      renderItem={renderItem}
      renderScrollComponent={Scroll && ((props) => <Scroll {...props} />)}
      windowSize={5}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
      ListEmptyComponent={
        <Empty
          title={t('empty_state.no_results_found')}
          description={t('label.filter.no_results_found.description')}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: layoutPadding, paddingBottom: 16 },
  heading: { marginTop: 16, marginBottom: 4 },
});
