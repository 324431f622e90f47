/*
 * Defines the type scale of the theme for English and Arabic, with the same names and font sizes
 * in both languages. They differ in font family, weight and line height. Since both tables are
 * typed as `Typography`, leaving out a name in either one fails to compile.
 */
import { text } from './text';
import type { Typography } from './types';

const en: Typography = {
  DisplayMedium: text('Onest-Bold', '700', 48, 56),
  HeadlineLarge: text('Onest-Bold', '700', 40, 48),
  HeadlineMedium: text('Onest-SemiBold', '600', 32, 40),
  HeadlineSmall: text('Onest-SemiBold', '600', 24, 32),
  TitleLarge: text('Onest-SemiBold', '600', 20, 28),
  TitleMedium: text('Onest-SemiBold', '600', 16, 24),
  TitleSmall: text('Onest-SemiBold', '600', 14, 20),
  BodyLarge: text('Onest-Regular', '400', 16, 24),
  BodyMedium: text('Onest-Regular', '400', 14, 20),
  BodySmall: text('Onest-Regular', '400', 12, 16),
  LabelLarge: text('Onest-Medium', '500', 16, 24),
  LabelMedium: text('Onest-Medium', '500', 14, 20),
  LabelSmall: text('Onest-Medium', '500', 12, 16),
};

/**
 * Line heights are 1.7 times the font size, rounded: 48 gives 81.6, so 82, and 14 gives 23.8, so
 * 24. Weights are one step of 100 below the English ones, so a changed size needs its line height
 * worked out again.
 */
const ar: Typography = {
  DisplayMedium: text('ReadexPro-SemiBold', '600', 48, 82),
  HeadlineLarge: text('ReadexPro-SemiBold', '600', 40, 68),
  HeadlineMedium: text('ReadexPro-Medium', '500', 32, 54),
  HeadlineSmall: text('ReadexPro-Medium', '500', 24, 41),
  TitleLarge: text('ReadexPro-Medium', '500', 20, 34),
  TitleMedium: text('ReadexPro-Medium', '500', 16, 27),
  TitleSmall: text('ReadexPro-Medium', '500', 14, 24),
  BodyLarge: text('ReadexPro-Light', '300', 16, 27),
  BodyMedium: text('ReadexPro-Light', '300', 14, 24),
  BodySmall: text('ReadexPro-Light', '300', 12, 20),
  LabelLarge: text('ReadexPro-Regular', '400', 16, 27),
  LabelMedium: text('ReadexPro-Regular', '400', 14, 24),
  LabelSmall: text('ReadexPro-Regular', '400', 12, 20),
};

export const kelvoTypography = { en, ar };
