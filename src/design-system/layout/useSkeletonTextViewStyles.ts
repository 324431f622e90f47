import { StyleSheet } from 'react-native';
import { useTypographyThemedStyles } from '../styles/useTypographyThemedStyles';
import type { TypographyVariant } from '../Typography/useTypographyVariantStyles';
import { uncapitalize } from '../utils/values';

type Bar = { height: number; marginVertical: number };

const MARGIN = 2;

/** Placeholder bars that are exactly one line of their text high. */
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
