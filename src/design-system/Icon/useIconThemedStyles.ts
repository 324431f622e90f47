/*
 * Provides the themed styles for both kinds of icon: a square box for each size token and a colour
 * for each appearance.
 */
import { StyleSheet } from 'react-native';
import { useBaseThemedStyles } from '../styles/useBaseThemedStyles';
import { getSysTextColorStyles } from '../Typography/getSysTextColorStyles';
import type { BaseTokens } from '../tokens/types';
import { getIconSizeStyle } from './getIconSizeStyle';

export type IconSize = keyof BaseTokens['dimensions']['sys']['icon']['size'];

type SizeStyles = Record<`size-${IconSize}`, ReturnType<typeof getIconSizeStyle>>;

/**
 * The size token `6` becomes `size-6`, the default in `Icon`. `Object.fromEntries` loses the exact
 * names, so the cast restores them for typed lookups.
 */
const getSizeStyles = ({ dimensions }: BaseTokens) =>
  StyleSheet.create(
    Object.fromEntries(
      Object.entries(dimensions.sys.icon.size).map(([key, size]) => [
        `size-${key}`,
        getIconSizeStyle(size),
      ]),
    ),
  ) as SizeStyles;

export const useIconThemedStyles = () =>
  useBaseThemedStyles('Icon', (tokens) => ({
    ...getSizeStyles(tokens),
    ...getSysTextColorStyles('icon', tokens),
  }));
