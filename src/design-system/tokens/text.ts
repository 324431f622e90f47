/*
 * Builds a typography token from four values and sets letter and paragraph spacing to zero.
 */
import type { TypographyToken } from './types';

export const text = (
  fontFamily: string,
  fontWeight: string,
  fontSize: number,
  lineHeight: number,
): TypographyToken => ({
  fontFamily,
  fontWeight,
  fontSize,
  lineHeight,
  letterSpacing: 0,
  paragraphSpacing: 0,
});
