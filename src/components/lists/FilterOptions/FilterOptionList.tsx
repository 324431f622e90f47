/*
 * Renders the options of one filter category, mixed with headings, as a virtualized list. Each
 * item is drawn as a heading, a radio button or a checkbox, and the last two write straight to the
 * form behind `control`. The list keeps no choice itself, so rows that are unmounted while
 * scrolling lose nothing.
 */
import { type ReactElement, use } from 'react';
import type { Control, FieldValues } from 'react-hook-form';
import { FlatList, StyleSheet } from 'react-native';
import { Empty } from '@/design-system/Empty/Empty';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { keyboard } from '@/platform/keyboard';
import { SheetScrollContext } from '../../sheets/BottomSheetModal/SheetScrollView';
import { FilterCheckboxItem } from './FilterCheckboxItem';
import { type FilterSheetItem, isOption } from './FilterOption';
import { FilterRadioItem } from './FilterRadioItem';

type Props<Values extends FieldValues> = {
  control: Control<Values>;
  items: readonly FilterSheetItem[];
  /**
   * Applies to the whole list: radio buttons and checkboxes can't be mixed in one category.
   */
  isRadio: boolean;
  /**
   * Has an effect on radio buttons only; a checkbox can be cleared anyway.
   */
  nullable?: boolean;
  /** Shown instead of "nothing was found" while the options load, or when that failed. */
  missing?: ReactElement;
  /** Shown below "nothing was found". */
  notFoundHint?: string;
};

export function FilterOptionList<Values extends FieldValues>({
  control,
  items,
  isRadio,
  nullable,
  missing,
  notFoundHint,
}: Props<Values>) {
  const { t } = useTranslation();
  // Without a scroll component from the context, `FlatList` falls back to its own.
  const Scroll = use(SheetScrollContext);

  const renderItem = ({ item }: { item: FilterSheetItem }) => {
    // Headings have no `value`, which is how `isOption` tells them apart.
    if (!isOption(item)) {
      return (
        <Typography variant="titleMedium" style={styles.heading}>
          {item.label}
        </Typography>
      );
    }
    return isRadio ? (
      <FilterRadioItem control={control} item={item} nullable={nullable} />
    ) : (
      <FilterCheckboxItem control={control} item={item} />
    );
  };

  // An option's key joins path and value, while a heading's key is its label, so headings in one
  // list need different labels. With `handled`, the first tap on an option chooses it even while
  // the keyboard is open, instead of just closing the keyboard.
  return (
    <FlatList
      data={items}
      keyExtractor={(item) => (isOption(item) ? `${item.fieldPath}.${item.value}` : item.label)}
      renderItem={renderItem}
      renderScrollComponent={Scroll && ((props) => <Scroll {...props} />)}
      windowSize={5}
      {...keyboard.closedByDrag}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
      ListEmptyComponent={
        missing ?? <Empty title={t('empty_state.no_results_found')} description={notFoundHint} />
      }
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: layoutPadding, paddingBottom: 16 },
  heading: { marginTop: 16, marginBottom: 4 },
});
