/*
 * Defines the names of button variants, appearances and sizes, and joins them into the keys of the
 * themed styles. It also tells from a button's slots whether it has only icons.
 */
import type { TypographyVariant } from '../Typography/useTypographyVariantStyles';
import type { BaseTokens } from '../tokens/types';

export type ButtonVariant = 'primary' | 'secondary' | 'tertiary' | 'dashed';
export type ButtonAppearance = 'default' | 'danger';
export type ButtonSize = keyof BaseTokens['dimensions']['comp']['btn'];
export type ButtonThemeVariant = keyof BaseTokens['colors']['comp']['btn'];

/**
 * 'tertiary' with 'danger' gives 'tertiaryDanger'. A default or absent appearance adds no suffix.
 */
export const getButtonThemeVariant = (
  variant: ButtonVariant,
  appearance?: ButtonAppearance,
): ButtonThemeVariant => (appearance === 'danger' ? `${variant}Danger` : variant);

export function getButtonThemedStyleKey(
  themeVariant: ButtonThemeVariant,
  disabled?: boolean | null,
  pressed?: boolean,
) {
  // Checked first, so a disabled button does not get the pressed key.
  if (disabled) return `${themeVariant}Disabled` as const;
  return pressed ? (`${themeVariant}Pressed` as const) : themeVariant;
}

type Slots = [children: unknown, text?: string, iconLeading?: string, iconTrailing?: string];

/**
 * Slots count by truthiness, so an empty string is no content.
 */
export const hasContent = (...slots: Slots): boolean => slots.some(Boolean);

/**
 * Slots are positional: the first two are children and text, and the rest are icons.
 */
export const getIsIconOnly = (...[children, text, ...icons]: Slots): boolean =>
  !hasContent(children, text) && icons.some(Boolean);

export const getButtonTextVariant = (size: ButtonSize): TypographyVariant =>
  size === 'm' ? 'labelMedium' : 'labelSmall';
