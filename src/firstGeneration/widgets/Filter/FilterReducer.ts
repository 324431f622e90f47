/*
 * Keeps the state of a filter sheet as a pure reducer, in which the open filter is edited as a
 * draft. Opening a filter copies its options and selection into `currentFilterData`, and presses
 * on options change only that draft. `results` takes over the draft when it is applied and loses
 * the entry when the filter is reset. Each of these writes raises `_resultsVersion`, so a change
 * can be noticed without comparing selections.
 */
import type { BuiltFilterConfig, FilterConfig } from './buildFilterConfig';
import {
  ALL,
  type FilterResults,
  type FilterSelection,
  type FilterValue,
  SELECT_TYPE,
} from './SELECT_TYPE';

export type FilterSheetState = {
  filterData: FilterConfig['filteredFilters'];
  /** The initial selection of each filter. */
  intialState: FilterConfig['filterInitalState'];
  results: FilterResults;
  /** The filter that is open in the sheet. Its selection takes effect when it is applied. */
  currentFilterData: BuiltFilterConfig & { title?: string; selected: FilterSelection };
  showModal: boolean;
  /** Counts the changes of `results`. */
  _resultsVersion: number;
};

export type FilterAction =
  | { type: 'SET_FILTER_DATA' | 'RESET_ALL_FILTER'; payload: FilterConfig }
  | { type: 'SET_CURRENT_FILTER_DATA'; payload: string }
  | { type: 'SINGLE_SELECT' | 'MULTIPLE_SELECT'; payload: FilterValue }
  | { type: 'SELECT_ALL' | 'TOGGLE_MODAL' | 'APPLY_FILTER' }
  | { type: 'RESET_FILTER'; payload?: string };

export const FILTER_START: FilterSheetState = {
  filterData: {},
  intialState: {},
  results: {},
  currentFilterData: {
    selected: [],
    isPrimitive: false,
    includeSelectAll: false,
    type: SELECT_TYPE.SINGLE_SELECTION,
    selections: [],
  },
  showModal: false,
  _resultsVersion: 0,
};

/**
 * Adds the value to the selection or takes it out: [3] with 5 gives [3, 5], and [3, 5] with 3
 * gives [5].
 */
function toggle(selected: FilterSelection, value: FilterValue): FilterSelection {
  // Wraps a lone value and leaves a list flat: 'desc' becomes ['desc'], [3, 5] stays [3, 5].
  const list = [selected].flat();
  if (list.includes(value)) return list.filter((held) => held !== value);
  // A single option can't stand beside `ALL`, so ['all'] with 3 gives [3].
  return list.includes(ALL) ? [value] : [...list, value];
}

export function FilterReducer(state: FilterSheetState, action: FilterAction): FilterSheetState {
  const { currentFilterData, intialState, results, _resultsVersion } = state;
  const select = (selected: FilterSelection): FilterSheetState => ({
    ...state,
    currentFilterData: { ...currentFilterData, selected },
  });

  switch (action.type) {
    case 'SET_FILTER_DATA': {
      const { filteredFilters: filterData, filterInitalState } = action.payload;
      return { ...state, filterData, intialState: filterInitalState };
    }
    case 'SET_CURRENT_FILTER_DATA': {
      const title = action.payload;
      // An applied selection wins over the initial one. With `??`, an applied false or 0 still
      // counts.
      const selected = results[title] ?? intialState[title] ?? [];
      // The stored configuration is spread last, so its type and options replace those of the
      // filter opened before.
      return {
        ...state,
        currentFilterData: { ...currentFilterData, title, selected, ...state.filterData[title] },
      };
    }
    case 'SINGLE_SELECT':
      return select(action.payload);
    case 'MULTIPLE_SELECT':
      return select(toggle(currentFilterData.selected, action.payload));
    case 'SELECT_ALL':
      return select([ALL]);
    case 'TOGGLE_MODAL':
      return { ...state, showModal: !state.showModal };
    case 'APPLY_FILTER': {
      const { title = '', selected } = currentFilterData;
      return {
        ...state,
        results: { ...results, [title]: selected },
        _resultsVersion: _resultsVersion + 1,
      };
    }
    case 'RESET_FILTER': {
      const { payload: named } = action;
      // Drops the entry of the named filter, or of the open one when the action has no payload.
      const { [named ?? currentFilterData.title ?? '']: _removed, ...others } = results;
      // With a name, the draft returns to the initial selection. Without one it is emptied, and
      // opening the filter again reads the initial selection.
      const initial = named === undefined ? undefined : intialState[named];
      return { ...select(initial ?? []), results: others, _resultsVersion: _resultsVersion + 1 };
    }
    case 'RESET_ALL_FILTER': {
      const { filteredFilters: filterData, filterInitalState } = action.payload;
      // Everything restarts except the counter: 3 becomes 4 and not 0, so the reset counts as a
      // change too.
      return {
        ...FILTER_START,
        filterData,
        intialState: filterInitalState,
        _resultsVersion: _resultsVersion + 1,
      };
    }
    default:
      return state;
  }
}
