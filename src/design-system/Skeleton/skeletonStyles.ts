/*
 * Turns design tokens into lookup tables of styles for the placeholders. The keys are put together
 * from a prefix and a token name or width, and the components build the same keys from their
 * props. A key that is changed here must therefore change there too, or the lookup finds nothing.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import type { IconSize } from '../Icon/useIconThemedStyles';
import { useBaseThemedStyles } from '../styles/useBaseThemedStyles';
import { useTypographyThemedStyles } from '../styles/useTypographyThemedStyles';
import type { TypographyVariant } from '../Typography/useTypographyVariantStyles';
import type { BaseTokens } from '../tokens/types';
import { uncapitalize } from '../utils/values';

export type CornerSize = keyof BaseTokens['dimensions']['sys']['corner'];
export type SkeletonWidth = 50 | 100 | '100%' | '50%' | '30%' | '20%';

/**
 * Makes one style for each token. `getEntry` returns the key and the style, so a corner `m` with a
 * radius of 8 would become `corner-m` with `borderRadius: 8`. The cast restores the key names,
 * which `Object.fromEntries` loses.
 */
const getStyles = <Key extends string, Value>(
  entries: [string, Value][],
  getEntry: (name: string, value: Value) => [string, ViewStyle],
) =>
  StyleSheet.create(
    Object.fromEntries(entries.map(([name, value]) => getEntry(name, value))),
  ) as Record<Key, ViewStyle>;

/**
 * Corners and icon sizes share one table, and their prefixes keep equal token names, such as `m`
 * in both, apart.
 */
export const useSysDimensionStyles = () =>
  useBaseThemedStyles('SysDimensions', ({ dimensions: { sys } }) => ({
    ...getStyles<`corner-${CornerSize}`, number>(Object.entries(sys.corner), (name, radius) => [
      `corner-${name}`,
      { borderRadius: radius },
    ]),
    ...getStyles<`icon-${IconSize}`, number>(Object.entries(sys.icon.size), (name, side) => [
      `icon-${name}`,
      { width: side, height: side },
    ]),
  }));

export const useSkeletonThemedStyles = () =>
  useBaseThemedStyles('Skeleton', ({ colors }) => ({
    dummyBG: { backgroundColor: colors.comp.skeleton.bg.dummy },
  }));

/** The line height of each text style, for placeholders as high as a line of text. */
export const useTextHeightStyles = () =>
  useTypographyThemedStyles('SkeletonTextView', (tokens) =>
    getStyles<TypographyVariant, { lineHeight: number }>(
      Object.entries(tokens),
      (name, { lineHeight }) => [uncapitalize(name), { height: lineHeight }],
    ),
  );

/**
 * The key contains the width as it is written in the prop: 50 finds `width-50`, which is 50
 * points, while '50%' finds half of the parent's width.
 */
export const skeletonSharedStyles = StyleSheet.create({
  'width-50': { width: 50 },
  'width-100': { width: 100 },
  'width-100%': { width: '100%' },
  'width-50%': { width: '50%' },
  'width-30%': { width: '30%' },
  'width-20%': { width: '20%' },
});
