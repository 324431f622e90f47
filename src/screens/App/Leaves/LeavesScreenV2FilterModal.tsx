/*
 * Connects the generic filter sheet to the two filters of the leave history. The form holds what
 * is being chosen, while the screen holds what was applied; choices reach the screen only through
 * `onApply`. The options come from two queries that run once the history is shown, so loading can
 * start before the sheet opens.
 */
import type { Ref } from 'react';
import { useForm } from 'react-hook-form';
import { getListContent } from '@/components/fields/LookupField/getListContent';
import { matchOption } from '@/components/lists/FilterOptions/FilterOption';
import { FilterSheet } from '@/components/lists/FilterOptions/FilterSheet';
import type { BottomSheetModalRef } from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { useEmployeeYearsQuery } from '@/data/leaves/employeeYearsQueries';
import {
  getLeavesFiltersFormDefaultValues,
  type LeavesFiltersFormValues,
} from '@/data/leaves/leaveFilters';
import { useEmployeeLeaveTypesQuery } from '@/data/leaves/leavesQueries';
import { useTranslation } from '@/i18n/useTranslation';
import { leavesFilterCategories } from './leavesFilterCategories';

type Props = {
  ref: Ref<BottomSheetModalRef>;
  userId: number;
  entity: { organization_entity_id?: number };
  /** Whether to load the options: only the history has filters. */
  isNeeded: boolean;
  onApply: (filters: LeavesFiltersFormValues) => void;
  onClose: () => void;
};

/** Narrows the history to a year and a leave type. */
export function LeavesScreenV2FilterModal({
  ref,
  userId,
  entity,
  isNeeded,
  onApply,
  onClose,
}: Props) {
  const { t } = useTranslation();
  // Starts from the same defaults as the screen's own filter state, so both agree before anything
  // is applied.
  const form = useForm({ defaultValues: getLeavesFiltersFormDefaultValues() });
  const years = useEmployeeYearsQuery(userId, entity, { enabled: isNeeded });
  const types = useEmployeeLeaveTypesQuery(userId, entity, { enabled: isNeeded });

  // The keys must match the `fieldPath` values in leavesFilterCategories, which are used to look
  // up items and missing content. Option values are strings, so the year 2024 becomes '2024'.
  // Leave types without a name are left out.
  const options = {
    year: (years.data?.data?.employee_years ?? []).map((year) => ({
      value: String(year),
      label: String(year),
    })),
    type: (types.data?.data ?? []).flatMap(({ id, name_i18n: label }) =>
      label ? { value: String(id), label } : [],
    ),
  };
  // Read here because a query renders a component again only for the properties that the component
  // has read, and the sheet reads none before it is opened.
  const missing = { year: getListContent(years), type: getListContent(types) };
  // The sheet passes the path as a wider type, hence the casts to this one below.
  type Category = keyof typeof options;

  return (
    <FilterSheet
      ref={ref}
      form={form}
      categories={leavesFilterCategories.map(({ fieldPath, labelKey }) => ({
        fieldPath,
        label: t(labelKey),
        type: 'radio',
        nullable: true,
      }))}
      getItems={(fieldPath, search) =>
        options[fieldPath as Category].flatMap(
          (option) => matchOption({ ...option, fieldPath }, search) ?? [],
        )
      }
      getMissing={(fieldPath) => missing[fieldPath as Category]}
      onApply={() => onApply(form.getValues())}
      onReset={() => {
        // The form and the screen keep separate copies, so a reset has to restore the defaults in
        // both.
        form.reset(getLeavesFiltersFormDefaultValues());
        onApply(getLeavesFiltersFormDefaultValues());
      }}
      onClose={onClose}
    />
  );
}
