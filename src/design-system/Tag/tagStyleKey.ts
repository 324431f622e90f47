/*
 * Derives a tag's state and, from variant, state and selection, the name of its style, such as
 * `filledDefaultSelected`.
 */
import { capitalize } from '../utils/values';

export type TagVariant = 'outlined' | 'filled';
export type TagState = 'default' | 'pressed' | 'disabled';
export type TagStyleKey = `${TagVariant}${Capitalize<TagState>}${'' | 'Selected'}`;

/**
 * Disabled wins over pressed, so a disabled tag never looks pressed.
 */
export function getTagState(disabled: boolean, pressed: boolean): TagState {
  if (disabled) return 'disabled';
  return pressed ? 'pressed' : 'default';
}

export const getTagStyleKey = (
  variant: TagVariant,
  state: TagState,
  selected: boolean,
): TagStyleKey => `${variant}${capitalize(state)}${selected ? 'Selected' : ''}`;
