/*
 * Works out which colour record and which state of it apply to an input, so that the component and
 * the colour lookup follow the same rules.
 */
import type { BaseTokens } from '../tokens/types';
import { capitalize } from '../utils/values';

export type InputVariant = 'outlined' | 'borderless' | 'underlined';
export type InputAppearance = 'default' | 'danger' | 'success';
export type InputColorKey = keyof BaseTokens['colors']['comp']['input'];
type InactiveState = 'disabled' | 'readOnly';
type StateColors = { default: string } & Partial<Record<InactiveState, string>>;

/**
 * The default appearance has no suffix: `outlined` stays as it is, while `outlined` with `danger`
 * gives `outlinedDanger`.
 */
export const getInputColorKey = (
  variant: InputVariant,
  appearance: InputAppearance,
): InputColorKey =>
  appearance === 'default' ? variant : `${variant}${capitalize<'danger' | 'success'>(appearance)}`;

export const getInputInactiveState = (
  disabled?: boolean,
  readOnly?: boolean,
): InactiveState | undefined => {
  // Disabled wins when both flags are set.
  if (disabled) return 'disabled';
  return readOnly ? 'readOnly' : undefined;
};

const getFieldColor =
  (part: 'text' | 'placeholder') =>
  (
    tokens: BaseTokens,
    variant: InputVariant,
    appearance: InputAppearance,
    disabled?: boolean,
    readOnly?: boolean,
  ): string => {
    const state = getInputInactiveState(disabled, readOnly);
    const key = state ? variant : getInputColorKey(variant, appearance);
    const colors: StateColors = tokens.colors.comp.input[key][part];
    // Not every record has a colour for each inactive state, so a missing one falls back to the
    // default colour.
    return colors[state ?? 'default'] ?? colors.default;
  };

export const getInputTextColor = getFieldColor('text');
