import { StyleSheet } from 'react-native';
import { useTypographyThemedStyles } from '../styles/useTypographyThemedStyles';
import type { Typography, TypographyName } from '../tokens/types';
import { uncapitalize } from '../utils/values';

export type TypographyVariant = Uncapitalize<TypographyName>;

export type VariantStyle = { fontFamily: string; fontSize: number; lineHeight: number };

/**
 * Without `fontWeight`: each weight is a font family of its own, and a browser would embolden it
 * again.
 */
const getVariantStyles = (tokens: Typography) =>
  StyleSheet.create(
    Object.fromEntries(
      Object.entries(tokens).map(([name, { fontFamily, fontSize, lineHeight }]) => [
        uncapitalize(name),
        { fontFamily, fontSize, lineHeight },
      ]),
    ),
  ) as Record<TypographyVariant, VariantStyle>;

export const useTypographyVariantStyles = () =>
  useTypographyThemedStyles('DS-Typography', getVariantStyles);
