/*
 * Holds the text styles that need no theme tokens, so they are created once at import.
 */
import { StyleSheet } from 'react-native';
import { textAlign } from '@/platform/direction/textAlign';

/**
 * The `solid` of the line styles is only a default: `Typography` lists `decorationStyle` after
 * `decoration`, so `underline` with `decorationDashed` ends up dashed.
 */
export const textSharedStyles = StyleSheet.create({
  left: { textAlign: textAlign.start },
  center: { textAlign: 'center' },
  right: { textAlign: textAlign.end },
  underline: { textDecorationLine: 'underline', textDecorationStyle: 'solid' },
  lineThrough: { textDecorationLine: 'line-through', textDecorationStyle: 'solid' },
  both: { textDecorationLine: 'underline line-through', textDecorationStyle: 'solid' },
  decorationDashed: { textDecorationStyle: 'dashed' },
  decorationDotted: { textDecorationStyle: 'dotted' },
  decorationDouble: { textDecorationStyle: 'double' },
  capitalize: { textTransform: 'capitalize' },
  lowercase: { textTransform: 'lowercase' },
  uppercase: { textTransform: 'uppercase' },
});
