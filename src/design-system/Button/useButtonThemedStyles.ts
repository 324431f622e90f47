/*
 * Turns the theme tokens into one flat style sheet for buttons. Each colour variant gets a box, a
 * text and an icon style per state, and each size gets a box and an icon style.
 * `getButtonThemedStyles` collects them as pairs of key and style, and the hook passes it to
 * `useBaseThemedStyles`. The keys must stay in step with `getButtonThemeVariant` and
 * `getButtonThemedStyleKey`, which build the same names for lookup.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { getIconSizeStyle } from '../Icon/getIconSizeStyle';
import { getShadowFromTokens } from '../styles/getShadowFromTokens';
import { useBaseThemedStyles } from '../styles/useBaseThemedStyles';
import type { BaseTokens } from '../tokens/types';
import { capitalize } from '../utils/values';
import type { ButtonSize, ButtonThemeVariant } from './buttonVariants';

/**
 * The default state has an empty suffix, so the key of its box is the bare variant.
 */
type State = '' | 'Pressed' | 'Disabled';
type BoxStyles = Record<`${ButtonThemeVariant}${State}` | ButtonSize, ViewStyle>;
type ColorStyles = Record<`${ButtonThemeVariant}${State}${'Text' | 'Icon'}`, TextStyle>;
type IconStyles = Record<`${ButtonSize}Icon`, ReturnType<typeof getIconSizeStyle>>;
export type ButtonThemedStyles = BoxStyles & ColorStyles & IconStyles;

const STATES = ['default', 'pressed', 'disabled'] as const;

/** Danger variants have the same shadows as the variants without "Danger". */
export function getButtonShadowTokensByVariant(variant: ButtonThemeVariant, tokens: BaseTokens) {
  const shadows = tokens.shadows.comp.btn;
  // 'primaryDanger' is looked up as 'primary'. The cast relies on a shadow entry with that shorter
  // name; without one the result is undefined and `getVariantStyles` would throw when it reads a
  // state from it.
  return shadows[variant.replace('Danger', '') as keyof typeof shadows];
}

function getVariantStyles(variant: ButtonThemeVariant, tokens: BaseTokens) {
  const { text, icon, bg, border } = tokens.colors.comp.btn[variant];
  const shadows = getButtonShadowTokensByVariant(variant, tokens);
  // `startsWith` covers 'dashedDanger' too. The other variants set no border style.
  const borderStyle = variant.startsWith('dashed') ? ({ borderStyle: 'dashed' } as const) : {};
  return STATES.flatMap((state): [string, object][] => {
    // 'primary' in the pressed state gives 'primaryPressed', 'primaryPressedText' and
    // 'primaryPressedIcon'. In the default state the keys are 'primary', 'primaryText' and
    // 'primaryIcon'.
    const key = state === 'default' ? variant : `${variant}${capitalize(state)}`;
    const box = { backgroundColor: bg[state], borderColor: border[state], ...borderStyle };
    return [
      [key, { ...box, ...getShadowFromTokens(shadows[state]) }],
      [`${key}Text`, { color: text[state] }],
      [`${key}Icon`, { color: icon[state] }],
    ];
  });
}

function getSizeStyles(size: ButtonSize, tokens: BaseTokens): [string, object][] {
  // The token `height` becomes a minimum height, so a button can grow when its text needs more
  // room.
  const { gap, height, widthMin, spacingH, borderWidth, borderRadius, iconSize } =
    tokens.dimensions.comp.btn[size];
  return [
    [
      size,
      {
        gap,
        minHeight: height,
        minWidth: widthMin,
        paddingHorizontal: spacingH,
        borderWidth,
        borderRadius,
      },
    ],
    [`${size}Icon`, getIconSizeStyle(iconSize)],
  ];
}

export function getButtonThemedStyles(tokens: BaseTokens): ButtonThemedStyles {
  // Variants and sizes are read from the tokens at run time, so one added there gets its styles
  // without a change here.
  const variants = Object.keys(tokens.colors.comp.btn) as ButtonThemeVariant[];
  const sizes = Object.keys(tokens.dimensions.comp.btn) as ButtonSize[];
  return StyleSheet.create(
    Object.fromEntries([
      ...variants.flatMap((variant) => getVariantStyles(variant, tokens)),
      ...sizes.flatMap((size) => getSizeStyles(size, tokens)),
    ]),
  ) as ButtonThemedStyles;
}

/** Checkboxes and radio buttons use these styles too. */
export const useButtonThemedStyles = () =>
  useBaseThemedStyles('DS-Button-shared', getButtonThemedStyles);
