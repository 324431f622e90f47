/*
 * Runs the filter sheet: it holds the selected category and the search text, and passes both to
 * `getItems` to get the options to list. Choices go directly from the option rows into `form`,
 * while `onApply` is what makes them count for the caller. The search text lives twice, in state
 * for rendering and in the form so that it outlasts this component. `FilterSheetFrame` provides
 * the search box, category strip and buttons around the list.
 */
import { type ReactElement, useDeferredValue, useState } from 'react';
import type { FieldPath, FieldValues, UseFormReturn } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { SheetCross } from '../../sheets/TitledSheet/SheetCross';
import { FilterCategoryButtonWithCount } from './FilterCategoryButtonWithCount';
import type { FilterSheetItem } from './FilterOption';
import { FilterOptionList } from './FilterOptionList';
import { FilterSheetFrame } from './FilterSheetFrame';

export type FilterSheetCategory<Values extends FieldValues> = {
  /** The field of the filter's form that this category edits. */
  fieldPath: FieldPath<Values>;
  label: string;
  type: 'checkbox' | 'radio';
  /** The chosen radio button can be cleared by pressing it again. */
  nullable?: boolean;
  hideCountBadge?: boolean;
};

export type FilterSheetContentProps<Values extends FieldValues> = {
  /** Holds the choices until they are applied, and the search text (`filtersSearch`). */
  form: UseFormReturn<Values>;
  /**
   * The first one is selected at the start. The field paths have to differ, as they serve as keys
   * and mark the active button.
   */
  categories: readonly FilterSheetCategory<Values>[];
  /**
   * Gets the trimmed search text, which is empty when nothing is searched. It runs during
   * rendering, so it must not set state.
   */
  getItems: (category: FieldPath<Values>, search: string) => readonly FilterSheetItem[];
  /** Shown instead of a category's options while they load, or when that failed. */
  getMissing?: (category: FieldPath<Values>) => ReactElement | undefined;
  /** Advice for a search that finds no option. */
  notFoundHint?: string;
  /**
   * Called before `onClose`, while the sheet is still open.
   */
  onApply: () => void;
  /** Resets the form and the applied filters. */
  onReset: () => void;
  onClose: () => void;
};

/**
 * The form's values need a field of this name. The casts below hide a missing one from the type
 * checker.
 */
const SEARCH_FIELD = 'filtersSearch';

export function FilterSheetContent<Values extends FieldValues>({
  form,
  categories,
  getItems,
  getMissing,
  notFoundHint,
  onApply,
  onReset,
  onClose,
}: FilterSheetContentProps<Values>) {
  const { t } = useTranslation();
  const { paddingBottom } = useSafeAreaStyles();
  // Undefined if there are no categories; the sheet then shows no option list.
  const [selected, setSelected] = useState(() => categories[0]);
  // Read once on mount, which brings back the text of an earlier search.
  const [search, setSearch] = useState(() =>
    String(form.getValues(SEARCH_FIELD as FieldPath<Values>) ?? ''),
  );
  // Raised by each reset, so that the search box gets a changed prop even if `search` was already
  // empty.
  const [resets, setResets] = useState(0);
  // Deferred, so that typing stays responsive while a long list is filtered.
  const searched = useDeferredValue(search).trim();

  // Both copies have to be set together: the state updates the list, and the form supplies the
  // text at the next mount. The form keeps the text untrimmed, so " an " is stored as typed but
  // searched as "an".
  const find = (text: string) => {
    setSearch(text);
    form.setValue(SEARCH_FIELD as FieldPath<Values>, text as never);
  };

  // The option list has the category's path as its key, so switching categories mounts a new list
  // that starts at the top.
  return (
    <View style={[styles.sheet, paddingBottom]}>
      <View style={styles.header}>
        <Typography variant="titleMedium">{t('label.filters')}</Typography>
        <SheetCross onPress={onClose} />
      </View>
      <FilterSheetFrame
        search={search}
        onSearch={find}
        resets={resets}
        categories={categories.map((category) => (
          <FilterCategoryButtonWithCount
            key={category.fieldPath}
            control={form.control}
            fieldPath={category.fieldPath}
            active={category.fieldPath === selected?.fieldPath}
            hideCountBadge={category.hideCountBadge}
            text={category.label}
            onPress={() => setSelected(category)}
          />
        ))}
        onApply={() => {
          // Applying comes first, so the form still holds the choices when the caller reads them.
          onApply();
          onClose();
        }}
        onReset={() => {
          // The search is cleared here because it is also kept in this component's state, which a
          // reset of the form wouldn't reach. The sheet stays open.
          find('');
          setResets(resets + 1);
          onReset();
        }}
      >
        {selected && (
          <FilterOptionList
            key={selected.fieldPath}
            control={form.control}
            items={getItems(selected.fieldPath, searched)}
            isRadio={selected.type === 'radio'}
            nullable={selected.nullable}
            missing={getMissing?.(selected.fieldPath)}
            notFoundHint={notFoundHint}
          />
        )}
      </FilterSheetFrame>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: layoutPadding,
    paddingBottom: 8,
  },
});
