/*
 * Tests the filter logic without rendering anything, by running actions through the reducer.
 * Presses on options and on "Apply" are turned into actions by the functions in `filterPresses`,
 * based on the state at that moment. The helpers take a state and return the next one, so nested
 * calls read from the inside out: open a filter, press its options, apply.
 */
import { expect, test } from 'vitest';
import { buildFilterConfig } from './buildFilterConfig';
import { FILTER_START, type FilterAction, FilterReducer } from './FilterReducer';
import { getApplyAction, getOptionAction } from './filterPresses';
import { type FilterValue, SELECT_TYPE } from './SELECT_TYPE';

const { MULTIPLE_SELECTION, SINGLE_SELECTION } = SELECT_TYPE;
const LETTERS = ['a', 'b', 'c'];
/**
 * Options given as objects, next to the plain strings of `LETTERS`, so both forms are covered.
 */
const STATUSES = ['Pending', 'Approved'].map((value) => ({ value, label: value }));

/**
 * The four filters differ in how they start. `types` starts with "all", `status` with its first
 * option because it lacks `noInitialSelected`, and `order` with nothing as it has no "all". `sort`
 * gets no options here, and its start is expected to be "desc".
 */
const config = buildFilterConfig(
  ['types', 'status', 'order', 'sort'].map((filterConst) => ({ filterConst, title: filterConst })),
  {
    types: {
      type: MULTIPLE_SELECTION,
      includeSelectAll: true,
      noInitialSelected: true,
      selections: LETTERS,
    },
    status: { type: MULTIPLE_SELECTION, includeSelectAll: true, selections: STATUSES },
    order: {
      type: SINGLE_SELECTION,
      includeSelectAll: false,
      noInitialSelected: true,
      selections: LETTERS,
    },
  },
);

/**
 * The tests share this state, so the reducer has to return new objects and leave its input
 * unchanged.
 */
const start = FilterReducer(FILTER_START, { type: 'SET_FILTER_DATA', payload: config });
const run = (state: typeof start, ...actions: FilterAction[]) =>
  actions.reduce(FilterReducer, state);
const open = (name: string, state = start) =>
  run(state, { type: 'SET_CURRENT_FILTER_DATA', payload: name });
/**
 * Each action is computed from the state that the previous press left, because the same value may
 * add an option or remove it.
 */
const press = (state: typeof start, ...values: FilterValue[]) =>
  values.reduce(
    (now, value) => FilterReducer(now, getOptionAction(now.currentFilterData, value)),
    state,
  );
const apply = (state: typeof start) => FilterReducer(state, getApplyAction(state));

test('each filter starts with the selection that its configuration asks for', () => {
  expect(start.intialState).toEqual({
    types: ['all'],
    status: ['Pending'],
    order: [],
    sort: 'desc',
  });
});

// In the second case the selection goes from "all" to a, then a and b, then b. In the fourth it
// ends at "all" again, which equals the start and so gives no result. In the fifth, pressing b
// twice keeps it, unlike with multiple selection.
test.each([
  ['choosing an option clears "all"', 'types', ['b'], { types: ['b'] }],
  ['pressing a chosen option again removes it', 'types', ['a', 'b', 'a'], { types: ['b'] }],
  ['choosing "all" clears the other options', 'status', ['Approved', 'all'], { status: ['all'] }],
  ['applying the initial selection gives no result', 'types', ['a', 'b', 'all'], {}],
  ['a filter with a single choice gives a plain value', 'order', ['a', 'b', 'b'], { order: 'b' }],
  ['applying an empty selection gives no result', 'order', [], {}],
])('%s', (_, name, presses, results) => {
  // `toEqual` treats a key holding `undefined` as absent, just as `Filter` treats such a result as
  // not applied.
  expect(apply(press(open(name), ...presses)).results).toEqual(results);
});

// Applying b is version 1. Removing it again takes effect without "Apply" and makes version 2, so
// the caller is told.
test('pressing the only chosen option again resets the filter, with the sheet still open', () => {
  const applied = apply(press(open('types', run(start, { type: 'TOGGLE_MODAL' })), 'b'));
  const reset = press(open('types', applied), 'b');
  expect(reset).toMatchObject({ results: {}, showModal: true, _resultsVersion: 2 });
  expect(reset.currentFilterData.selected).toEqual(['all']);
});

// The selection comes from the applied results and the options from the new configuration, so b
// stays selected although the options are now 1 and 2.
test('opening a filter again drops choices that were not applied and shows new options', () => {
  const applied = apply(press(open('types'), 'b'));
  const later = buildFilterConfig([{ filterConst: 'types', title: '' }], {
    types: { type: MULTIPLE_SELECTION, includeSelectAll: true, selections: [1, 2] },
  });
  // The new configuration arrives while c is pressed but not yet applied.
  const changed = run(press(open('types', applied), 'c'), {
    type: 'SET_FILTER_DATA',
    payload: later,
  });
  expect(open('types', changed).currentFilterData).toMatchObject({
    selected: ['b'],
    selections: [1, 2],
  });
});

test('resetting everything closes the sheet and counts as one change', () => {
  const applied = apply(press(open('order', run(start, { type: 'TOGGLE_MODAL' })), 'b'));
  // All is back at the start except the version: one step for applying and one for the reset,
  // however many filters there are. `Filter` thus reports the reset once.
  expect(run(applied, { type: 'RESET_ALL_FILTER', payload: config })).toEqual({
    ...start,
    _resultsVersion: 2,
  });
});
