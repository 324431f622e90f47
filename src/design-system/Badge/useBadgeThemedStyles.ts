/*
 * Builds the badge's style sheet from the theme tokens, with colours for each variant and box,
 * dot, wrapper and icon styles for each size. They all lie in one flat object, so a component
 * finds a style by joining a variant or size name with a suffix such as `Text` or `WrappedDot`.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { getIconSizeStyle } from '../Icon/getIconSizeStyle';
import { useBaseThemedStyles } from '../styles/useBaseThemedStyles';
import type { BaseTokens } from '../tokens/types';
import { getDirectedValue } from '../utils/constants';

type Variant = keyof BaseTokens['colors']['comp']['badge'];
export type BadgeSize = keyof BaseTokens['dimensions']['comp']['badge'];

export const BADGE_DEFAULT_SIZE: BadgeSize = 'm';

/**
 * These suffixes must match the keys built in `getBadgeStyles`. The cast there hides a missing or
 * misspelt key from the type checker.
 */
type BadgeStyles = Record<
  Variant | BadgeSize | `${BadgeSize}${'Dot' | 'Wrapped' | 'WrappedDot'}`,
  ViewStyle
> &
  Record<`${Variant}Text` | `${Variant}Icon` | `${BadgeSize}Icon`, TextStyle>;

/** Centres the badge on the top end corner of its element. */
const getWrapped = (width: number): ViewStyle => ({
  position: 'absolute',
  top: 0,
  end: 0,
  transform: [{ translateX: getDirectedValue(width / 2) }, { translateY: '-50%' }],
});

function getBadgeStyles({ colors, dimensions }: BaseTokens): BadgeStyles {
  const variants = Object.entries(colors.comp.badge).flatMap(([name, color]) => [
    [name, { backgroundColor: color.bg, borderColor: color.border }],
    [`${name}Text`, { color: color.text }],
    [`${name}Icon`, { color: color.icon }],
  ]);
  // The wrapper is shifted by half the minimum width, not the real one. With a `widthMin` of 20 it
  // reaches 10 points past the end edge, and a longer text makes the badge grow from there towards
  // the start.
  const sizes = Object.entries(dimensions.comp.badge).flatMap(([name, size]) => {
    const { borderRadius, borderWidth, strokeStyle: borderStyle } = size;
    const border = { borderRadius, borderWidth, borderStyle };
    return [
      [
        name,
        {
          height: size.height,
          minHeight: size.height,
          minWidth: size.widthMin,
          paddingHorizontal: size.spacingH,
          gap: size.gap,
          ...border,
        },
      ],
      [`${name}Dot`, { width: size.dotHeight, height: size.dotHeight, ...border }],
      [`${name}Wrapped`, getWrapped(size.widthMin)],
      [`${name}WrappedDot`, getWrapped(size.dotHeight)],
      [`${name}Icon`, getIconSizeStyle(size.iconSize)],
    ];
  });
  // Variants and sizes share one object and the sizes come last, so a size named like a variant
  // would replace its style.
  return StyleSheet.create(Object.fromEntries([...variants, ...sizes]) as BadgeStyles);
}

export const useBadgeThemedStyles = () => useBaseThemedStyles('Badge', getBadgeStyles);
