/** Filters of the leave history; `year` and `type` are ids as strings. */
export type LeavesFiltersFormValues = {
  filtersSearch: string;
  year: string | null;
  type: string | null;
};

export type LeavesHistoryParams = {
  year?: string;
  leave_type_id?: string;
  all_years: boolean;
};

export const getLeavesFiltersFormDefaultValues = (): LeavesFiltersFormValues => ({
  filtersSearch: '',
  year: null,
  type: null,
});

export const getLeavesHistoryParamsFromFormValues = ({
  year,
  type,
}: LeavesFiltersFormValues): LeavesHistoryParams => ({
  year: year ?? undefined,
  leave_type_id: type ?? undefined,
  all_years: !year,
});
