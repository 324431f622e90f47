/*
 * Defines the keys that start an icon string, the font behind each key, and the styles that stack
 * the layers of a duotone icon.
 */
import { StyleSheet } from 'react-native';

export const FontStyleKeyEnum = {
  Regular: 'r',
  Duotone: 'd',
  Solid: 's',
  Brands: 'b',
  Custom: 'c',
} as const;

type FontStyleKey = (typeof FontStyleKeyEnum)[keyof typeof FontStyleKeyEnum];

/** One font contains the icons of all styles. */
const ICONS = 'Icons';

export const IconFontNameEnum: Record<FontStyleKey, string> = {
  r: ICONS,
  d: ICONS,
  s: ICONS,
  b: ICONS,
  c: ICONS,
};

/**
 * Makes names such as `font-s`, which `Icon` builds from the first character of its string.
 */
export const getIconFontFamilyStyles = () =>
  StyleSheet.create(
    Object.fromEntries(
      Object.entries(IconFontNameEnum).map(([key, fontFamily]) => [`font-${key}`, { fontFamily }]),
    ),
  ) as Partial<Record<string, { fontFamily: string }>>;

/**
 * The secondary layer stays in the flow and gives the container its size; the primary one lies on
 * top of it.
 */
export const getDuotoneLayerStyles = () =>
  StyleSheet.create({
    duotoneContainer: { position: 'relative' },
    duotonePrimaryLayer: { position: 'absolute', top: 0, start: 0 },
    duotoneSecondaryLayer: { opacity: 0.4 },
  });
