/*
 * Defines the text styles for two language keys, en and ar, built from one font family. Both have
 * the same style names, so switching language only changes which set is read.
 */
import { text } from './text';
import type { Typography } from './types';

/**
 * The Typography annotation makes the compiler check both sets against the same shape.
 */
const en: Typography = {
  DisplayMedium: text('AeonikArabic-Light', '300', 48, 56),
  HeadlineLarge: text('AeonikArabic-Light', '300', 40, 48),
  HeadlineMedium: text('AeonikArabic-Light', '300', 32, 40),
  HeadlineSmall: text('AeonikArabic-Medium', '500', 24, 32),
  TitleLarge: text('AeonikArabic-Medium', '500', 20, 28),
  TitleMedium: text('AeonikArabic-Medium', '500', 16, 24),
  TitleSmall: text('AeonikArabic-Medium', '500', 14, 20),
  BodyLarge: text('AeonikArabic-Regular', '400', 16, 24),
  BodyMedium: text('AeonikArabic-Regular', '400', 14, 20),
  BodySmall: text('AeonikArabic-Regular', '400', 12, 16),
  LabelLarge: text('AeonikArabic-Medium', '500', 16, 24),
  LabelMedium: text('AeonikArabic-Medium', '500', 14, 20),
  LabelSmall: text('AeonikArabic-Medium', '500', 12, 16),
};

/**
 * The last number is about 1.7 times the size, rounded: 48 gives 81.6, so 82, against 56 in en.
 * Body and label styles are also one weight lighter than in en.
 */
const ar: Typography = {
  DisplayMedium: text('AeonikArabic-Light', '300', 48, 82),
  HeadlineLarge: text('AeonikArabic-Light', '300', 40, 68),
  HeadlineMedium: text('AeonikArabic-Light', '300', 32, 54),
  HeadlineSmall: text('AeonikArabic-Medium', '500', 24, 41),
  TitleLarge: text('AeonikArabic-Medium', '500', 20, 34),
  TitleMedium: text('AeonikArabic-Medium', '500', 16, 27),
  TitleSmall: text('AeonikArabic-Medium', '500', 14, 24),
  BodyLarge: text('AeonikArabic-Light', '300', 16, 27),
  BodyMedium: text('AeonikArabic-Light', '300', 14, 24),
  BodySmall: text('AeonikArabic-Light', '300', 12, 20),
  LabelLarge: text('AeonikArabic-Regular', '400', 16, 27),
  LabelMedium: text('AeonikArabic-Regular', '400', 14, 24),
  LabelSmall: text('AeonikArabic-Regular', '400', 12, 20),
};

/**
 * The keys serve as the language lookup.
 */
export const abcTypography = { en, ar };
