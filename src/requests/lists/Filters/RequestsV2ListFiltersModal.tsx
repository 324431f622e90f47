/*
 * Connects the filter form, the filter store and the sheet that shows them. The form holds the
 * choice in progress and the store the filters in effect; applying passes the form's values to the
 * store, while resetting writes the same defaults to both. Options come from getFilterSheetItems,
 * with the lists that the caller passes in.
 */
import type { Ref } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { getListContent } from '@/components/fields/LookupField/getListContent';
import { FilterSheet } from '@/components/lists/FilterOptions/FilterSheet';
import type { BottomSheetModalRef } from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import {
  getRequestsListFiltersDefaultValues,
  type RequestListFilterFormValues,
} from '@/data/requests/lists/requestListFilterValues';
import { useRequestFiltersStore } from '@/data/requests/lists/useRequestFiltersStore';
import { useTranslation } from '@/i18n/useTranslation';
import { type FilterOptionLists, getFilterSheetItems } from './getFilterSheetItems';
import { type FilterCategoryKey, requestsV2FilterCategories } from './requestsV2FilterCategories';

type Props = {
  ref: Ref<BottomSheetModalRef>;
  form: UseFormReturn<RequestListFilterFormValues>;
  lists: FilterOptionLists;
  /** Query of the company's own filter options. */
  templates: Parameters<typeof getListContent>[0];
  onClose: () => void;
};

/**
 * The filter sheet of both lists. Selected options take effect only when "Apply filters" is
 * pressed.
 */
export function RequestsV2ListFiltersModal({ ref, form, lists, templates, onClose }: Props) {
  const { t, locale } = useTranslation();
  const { activeTab, setFilters, resetFilters } = useRequestFiltersStore();
  const { customTypes, locations, entities } = lists;

  // Entities are offered once there is at least one, and approver only on the team tab; other
  // categories pass both tests. Hiding a category only takes it off the sheet and leaves its form
  // value as it is.
  const isOffered = (key: FilterCategoryKey) =>
    (key !== 'organizationEntities' || !!entities?.length) &&
    (key !== 'approver' || activeTab === 'team');

  return (
    <FilterSheet
      ref={ref}
      form={form}
      categories={requestsV2FilterCategories
        .filter(({ fieldPath }) => isOffered(fieldPath))
        .map(({ labelKey, ...category }) => ({
          ...category,
          label: t(labelKey),
          hideCountBadge: category.fieldPath === 'sort',
        }))}
      getItems={(category, search) =>
        getFilterSheetItems(category as FilterCategoryKey, lists, search, t, locale)
      }
      getMissing={(category) => (category === 'locations' ? getListContent(templates) : undefined)}
      notFoundHint={t('label.filter.no_results_found.description')}
      // `handleSubmit` gives copies. The form changes the objects of `getValues` later on.
      onApply={() => void form.handleSubmit((values) => setFilters(values))()}
      onReset={() => {
        // Computed once and given to both: if only the store were reset, the sheet would keep
        // showing the old choice, and the next apply would bring it back. Unlike a choice, a reset
        // doesn't wait for apply.
        const values = getRequestsListFiltersDefaultValues(customTypes, locations, null, entities);
        form.reset(values);
        resetFilters(values);
      }}
      onClose={onClose}
    />
  );
}
