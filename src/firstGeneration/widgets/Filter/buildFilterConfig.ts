import {
  ALL,
  type FilterOption,
  type FilterSelectConfig,
  type FilterSelection,
  type FilterValue,
  SELECT_TYPE,
} from './SELECT_TYPE';

export type FilterEntry = {
  /** Already translated. */
  title: string;
  /** The filter's name, by which its options are found. */
  filterConst: string;
};

export type FilterConfigs = Partial<Record<string, FilterSelectConfig>>;
/** `isPrimitive` is true when the options are plain values and not objects with a label. */
export type BuiltFilterConfig = FilterSelectConfig & { isPrimitive: boolean };

/** The default options of filters that are used without a configuration of their own. */
export const selectFilterConfig: FilterConfigs = {
  sort: {
    type: SELECT_TYPE.SINGLE_SELECTION,
    includeSelectAll: false,
    noInitialSelected: false,
    selections: ['desc', 'asc'],
  },
};

const isBare = (option: FilterValue | FilterOption | undefined): option is FilterValue =>
  option !== undefined && typeof option !== 'object';

export const getOptionValue = (option: FilterValue | FilterOption): FilterValue =>
  isBare(option) ? option : option.value;

function getInitialSelection(config: FilterSelectConfig): FilterSelection | undefined {
  const { includeSelectAll, noInitialSelected = false, selections, type } = config;
  const [option] = selections;
  const first = option === undefined ? [] : [getOptionValue(option)];
  if (includeSelectAll) return noInitialSelected ? [ALL] : first;
  if (type !== SELECT_TYPE.SINGLE_SELECTION) return undefined;
  return noInitialSelected ? [] : (first[0] ?? []);
}

/** Builds the options and initial selections of the filters that a screen shows. */
export function buildFilterConfig(filters: readonly FilterEntry[], extraData: FilterConfigs) {
  const configs: FilterConfigs = { ...selectFilterConfig, ...extraData };
  const filteredFilters: Record<string, BuiltFilterConfig> = {};
  const filterInitalState: FilterResultsAtStart = {};
  for (const { filterConst } of filters) {
    const config = configs[filterConst];
    if (!config) continue;
    filteredFilters[filterConst] = { ...config, isPrimitive: isBare(config.selections[0]) };
    filterInitalState[filterConst] = getInitialSelection(config);
  }
  return { filteredFilters, filterInitalState };
}

type FilterResultsAtStart = Record<string, FilterSelection | undefined>;
export type FilterConfig = ReturnType<typeof buildFilterConfig>;
