export const SELECT_TYPE = {
  SINGLE_SELECTION: 'SINGLE_SELECTION',
  MULTIPLE_SELECTION: 'MULTIPLE_SELECTION',
} as const;

export type FilterValue = string | number | boolean;
export type FilterOption = {
  value: FilterValue;
  /** A translation key, or a text that is shown as it is. */
  label: string;
  /** The label comes from the company and is never translated. */
  isCustom?: boolean;
};

/** The options of one filter and how many of them can be chosen. */
export type FilterSelectConfig = {
  type: keyof typeof SELECT_TYPE;
  /** Adds a first option that stands for all others. */
  includeSelectAll: boolean;
  noInitialSelected?: boolean;
  selections: readonly FilterValue[] | readonly FilterOption[];
};

/** A list of values where several options may be chosen. */
export type FilterSelection = FilterValue | readonly FilterValue[];

/**
 * The applied selections by the filters' names. A filter with its initial selection has no entry.
 */
export type FilterResults = Partial<Record<string, FilterSelection>>;

/** The value of the option that stands for all others. */
export const ALL = 'all';
