/*
 * Finds the tokens of a company, mode and locale in `themeMap` and merges the base tokens with the
 * text styles. A failed lookup throws inside `select`, and `loadTheme` turns that into a log entry
 * and the default theme.
 */
import { type ThemeEntry, themeMap } from '../tokens/themeMap';
import type { DesignTokens } from '../tokens/types';

export type ThemeSelection = { company: string; mode: string; locale: string };

function load(entry: ThemeEntry, { company, mode, locale }: ThemeSelection): DesignTokens {
  const base = entry.base();
  const typography = Object.hasOwn(entry.typography, locale) && entry.typography[locale];
  if (!typography) throw new Error(`Locale ${locale} not found for ${company}-${mode}`);
  return { ...base, typography: typography() };
}

function select(selection: ThemeSelection): DesignTokens {
  const { company, mode } = selection;
  // Without `Object.hasOwn`, a company named `constructor` would find an inherited function and
  // pass the check below.
  const modes = Object.hasOwn(themeMap, company) ? themeMap[company] : undefined;
  if (!modes) throw new Error(`Company ${company} not found in theme map`);
  const entry = Object.hasOwn(modes, mode) ? modes[mode] : undefined;
  if (!entry) throw new Error(`Mode ${mode} not found for company ${company}`);
  return load(entry, selection);
}

export function loadTheme(selection: ThemeSelection): DesignTokens {
  try {
    return select(selection);
  } catch (error) {
    const { company, mode, locale } = selection;
    console.error(`Failed to load theme for ${company}-${mode}-${locale}:`, error);
  }
  try {
    // The default replaces the whole selection: `abc`, `light` and the unknown locale `fr` also
    // lose the company's colours. Callers can't tell this from the result.
    return select({ company: 'kelvo', mode: 'light', locale: 'en' });
  } catch (error) {
    console.error('Fallback theme failed:', error);
    throw new Error('Unable to load any theme configuration');
  }
}
