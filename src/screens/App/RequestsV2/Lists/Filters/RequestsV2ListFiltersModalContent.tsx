/*
 * Lets the user search and choose filters by category, then apply or reset them. Choices collect
 * in the caller's form, and the filter store learns of them on apply or reset. The chosen category
 * and the search text are local state; together with the option lists they determine the items
 * shown. Closing without applying leaves the store as it was.
 */
import { useDeferredValue, useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { FilterCategoryButtonWithCount } from '@/components/FilterOptions/FilterCategoryButtonWithCount';
import { ListSearch } from '@/components/PagedList/ListSearch';
import { Strip } from '@/components/Strip/Strip';
import {
  getRequestsListFiltersDefaultValues,
  type RequestListFilterFormValues,
} from '@/data/requests/lists/requestListFilterValues';
import { useRequestFiltersStore } from '@/data/requests/lists/useRequestFiltersStore';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { FilterOptionList } from './FilterOptionList';
import { type FilterOptionLists, getFilterSheetItems } from './getFilterSheetItems';
import { type FilterCategoryKey, requestsV2FilterCategories } from './requestsV2FilterCategories';

type Props = {
  form: UseFormReturn<RequestListFilterFormValues>;
  lists: FilterOptionLists;
  onClose: () => void;
};

const SEARCH_DELAY = 500;

export function RequestsV2ListFiltersModalContent({ form, lists, onClose }: Props) {
  const { t, locale } = useTranslation();
  const { marginBottom } = useSafeAreaStyles();
  const { activeTab, setFilters, resetFilters } = useRequestFiltersStore();
  const [selected, setSelected] = useState<FilterCategoryKey>('types');
  // Starts from the text kept in the form, so an earlier search is back when the content is
  // mounted again.
  const [search, setSearch] = useState(() => form.getValues('filtersSearch'));
  // Supplies the control type and `isNullable` for the list below.
  const category = requestsV2FilterCategories.find(({ fieldPath }) => fieldPath === selected);
  // Typing goes before a long list of places.
  const searched = useDeferredValue(search);
  // Uses the deferred text, so the items may trail the search field for a moment.
  const items = getFilterSheetItems(selected, lists, searched, t, locale);

  // Organization entities are offered when there is at least one, so undefined and an empty list
  // both hide them. The approver is offered on the 'team' tab alone; other categories always pass.
  const isOffered = (key: FilterCategoryKey) =>
    (key !== 'organizationEntities' || !!lists.entities?.length) &&
    (key !== 'approver' || activeTab === 'team');

  // The text is kept twice: the state drives the items on screen, the form keeps it for the next
  // mount. Change both together.
  const find = (text: string) => {
    setSearch(text);
    form.setValue('filtersSearch', text);
  };

  // Copies the form's current values, search text included, into the store before the sheet
  // closes.
  const apply = () => {
    setFilters(form.getValues());
    onClose();
  };

  // Takes effect at once, without apply, and leaves the sheet open on the same category.
  const reset = () => {
    const { customTypes, locations, entities } = lists;
    // The defaults depend on the loaded lists, so they are worked out at the time of the tap.
    const values = getRequestsListFiltersDefaultValues(customTypes, locations, null, entities);
    // The local text isn't bound to the form; `form.reset` alone would leave the old search in the
    // field.
    setSearch('');
    form.reset(values);
    // Form and store get the same values, so neither shows filters that the other has dropped.
    resetFilters(values);
  };

  // `key={selected}` on the option list mounts a new list per category, so scrolling starts at the
  // top instead of at the last category's offset. The count badge is hidden for 'sort'.
  return (
    <View style={styles.sheet}>
      <View style={styles.header}>
        <Typography variant="titleMedium">{t('label.filters')}</Typography>
        <Button
          variant="tertiary"
          iconLeading={IconEnum.Xmark}
          accessibilityLabel={t('label.close')}
          onPress={onClose}
        />
      </View>
      <ListSearch
        value={search}
        onSearch={find}
        delay={SEARCH_DELAY}
        placeholder={t('placeholder.mobile.search')}
        style={styles.side}
      />
      <Strip style={styles.strip} contentContainerStyle={styles.categories}>
        {requestsV2FilterCategories
          .filter(({ fieldPath }) => isOffered(fieldPath))
          .map(({ fieldPath, labelKey }) => (
            <FilterCategoryButtonWithCount
              key={fieldPath}
              control={form.control}
              fieldPath={fieldPath}
              active={fieldPath === selected}
              hideCountBadge={fieldPath === 'sort'}
              text={t(labelKey)}
              onPress={() => setSelected(fieldPath)}
            />
          ))}
      </Strip>
      <FilterOptionList
        key={selected}
        control={form.control}
        items={items}
        isRadio={category?.type === 'radio'}
        isNullable={category?.isNullable}
      />
      <View style={[styles.footer, marginBottom]}>
        <Button text={t('label.apply_filters')} onPress={apply} />
        <Button
          variant="tertiary"
          appearance="danger"
          text={t('action.reset_filters')}
          onPress={reset}
        />
      </View>
    </View>
  );
}

/**
 * The strip doesn't grow, which leaves the free height to the option list and keeps the footer at
 * the bottom.
 */
const styles = StyleSheet.create({
  sheet: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: layoutPadding,
    paddingBottom: 8,
  },
  side: { marginHorizontal: layoutPadding },
  strip: { flexGrow: 0 },
  categories: { paddingHorizontal: layoutPadding, gap: 8 },
  footer: { paddingHorizontal: layoutPadding, paddingTop: 12, gap: 4 },
});
