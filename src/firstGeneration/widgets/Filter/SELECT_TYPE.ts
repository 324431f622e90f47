export const SELECT_TYPE = {
  SINGLE_SELECTION: 'SINGLE_SELECTION',
  MULTIPLE_SELECTION: 'MULTIPLE_SELECTION',
} as const;

export type FilterValue = string | number | boolean;
export type FilterOption = {
  value: FilterValue;
  /** May be a key of the dictionaries. */
  label: string;
  /** The company's own word, shown as it is. */
  isCustom?: boolean;
};

/** How one filter is chosen from. */
export type FilterSelectConfig = {
  type: keyof typeof SELECT_TYPE;
  /** The options begin with one that stands for all of them. */
  includeSelectAll: boolean;
  noInitialSelected?: boolean;
  selections: readonly FilterValue[] | readonly FilterOption[];
};

/** One value, or a list where several may be chosen. */
export type FilterSelection = FilterValue | readonly FilterValue[];

/** What is applied, by the filters' names; a filter that is as it began has no entry. */
export type FilterResults = Partial<Record<string, FilterSelection>>;

/** Stands for every option. */
export const ALL = 'all';
