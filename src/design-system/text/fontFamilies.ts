/*
 * Maps the roles of fonts to font names and selects the set for the language that `i18n` has
 * resolved.
 */
import { i18n, type Locale } from '@/i18n/i18n';

const FAMILIES = {
  LIGHT: 'AeonikArabic-Light',
  REGULAR: 'AeonikArabic-Regular',
  MEDIUM: 'AeonikArabic-Medium',
  SEMIBOLD: 'AeonikArabic-SemiBold',
  BOLD: 'AeonikArabic-SemiBold',
  EFFRA_REG: 'AeonikArabic-Regular',
  EFFRA_BOLD: 'AeonikArabic-SemiBold',
  /** For amounts with the riyal sign. */
  RIYAL_SYMBOL: 'Riyal-Symbol',
} as const;

export type FontFamilies = Readonly<Record<keyof typeof FAMILIES, string>>;

/** The same fonts contain the letters of both languages. */
export const FONT_FAMILIES: Readonly<Record<Locale, FontFamilies>> = { en: FAMILIES, ar: FAMILIES };

/**
 * Fixed when the module loads, unlike `getFontFamilies`, which looks at the language on each call.
 */
export const { LIGHT, REGULAR, MEDIUM, SEMIBOLD, BOLD, EFFRA_REG, EFFRA_BOLD, RIYAL_SYMBOL } =
  FAMILIES;

export const isArabicLanguage = (): boolean => i18n.resolvedLanguage === 'ar';

/**
 * Returns the shared object and not a copy, because `createTextStyles` uses its identity as a
 * cache key.
 */
export const getFontFamilies = (): FontFamilies => FONT_FAMILIES[i18n.resolvedLanguage];
