import { hashKey } from '@tanstack/react-query';
import type { FilterAction, FilterSheetState } from './FilterReducer';
import { ALL, type FilterValue, SELECT_TYPE } from './SELECT_TYPE';

/** What a press on an option does. */
export function getOptionAction(
  { title, type, selected }: FilterSheetState['currentFilterData'],
  value: FilterValue,
): FilterAction {
  if (type === SELECT_TYPE.SINGLE_SELECTION) return { type: 'SINGLE_SELECT', payload: value };
  const isOnlyChoice = Array.isArray(selected) && selected.length === 1 && selected[0] === value;
  if (isOnlyChoice) return { type: 'RESET_FILTER', payload: title };
  return value === ALL ? { type: 'SELECT_ALL' } : { type: 'MULTIPLE_SELECT', payload: value };
}

/** A filter that is as it began filters nothing. */
export function getApplyAction({ currentFilterData, intialState }: FilterSheetState): FilterAction {
  const { title = '', selected } = currentFilterData;
  const isInitial = hashKey([selected]) === hashKey([intialState[title] ?? []]);
  return { type: isInitial ? 'RESET_FILTER' : 'APPLY_FILTER' };
}
