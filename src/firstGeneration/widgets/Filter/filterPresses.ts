/*
 * Translates presses in the sheet into reducer actions, without dispatching them.
 */
import { hashKey } from '@tanstack/react-query';
import type { FilterAction, FilterSheetState } from './FilterReducer';
import { ALL, type FilterValue, SELECT_TYPE } from './SELECT_TYPE';

/** The action for a press on an option. */
export function getOptionAction(
  { title, type, selected }: FilterSheetState['currentFilterData'],
  value: FilterValue,
): FilterAction {
  if (type === SELECT_TYPE.SINGLE_SELECTION) return { type: 'SINGLE_SELECT', payload: value };
  // Taking out the last choice would leave an empty list, so pressing 3 in [3] resets the filter
  // to its initial selection.
  const isOnlyChoice = Array.isArray(selected) && selected.length === 1 && selected[0] === value;
  if (isOnlyChoice) return { type: 'RESET_FILTER', payload: title };
  return value === ALL ? { type: 'SELECT_ALL' } : { type: 'MULTIPLE_SELECT', payload: value };
}

/** Applying the initial selection resets the filter. */
export function getApplyAction({ currentFilterData, intialState }: FilterSheetState): FilterAction {
  const { title = '', selected } = currentFilterData;
  // Compares by content, as equal lists may be different arrays. Order counts: [3, 5] differs from
  // [5, 3].
  const isInitial = hashKey([selected]) === hashKey([intialState[title] ?? []]);
  return { type: isInitial ? 'RESET_FILTER' : 'APPLY_FILTER' };
}
