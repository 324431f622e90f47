import { StyleSheet } from 'react-native';
import { useTypographyThemedStyles } from '../styles/useTypographyThemedStyles';
import type { TypographyVariant } from '../Typography/useTypographyVariantStyles';
import { uncapitalize } from '../utils/values';

type Bar = { height: number; marginVertical: number };

const MARGIN = 2;

/**
 * Styles of placeholders that take up exactly one line of each text style, including their margins.
 */
export const useSkeletonTextViewStyles = () =>
  useTypographyThemedStyles('Own-SkeletonTextView', (tokens) =>
    StyleSheet.create(
      Object.fromEntries(
        Object.entries(tokens).map(([name, { lineHeight }]) => [
          uncapitalize(name),
          { height: lineHeight - 2 * MARGIN, marginVertical: MARGIN },
        ]),
      ) as Record<TypographyVariant, Bar>,
    ),
  );
