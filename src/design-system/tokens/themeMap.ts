/*
 * Resolves a company and a mode to loaders for the base tokens and the typography. The base themes
 * build on one another: "abc" light is the root, "kelvo" light changes it, and a dark theme
 * changes the light theme of its own company. Both levels of the map are partial, so a lookup by
 * name may give undefined.
 */
import { abcLightBase } from './abc/abcLightBase';
import { abcTypography } from './abcTypography';
import { changed } from './changed';
import { DARK_CHANGES } from './darkChanges';
import { KELVO_CHANGES } from './kelvoChanges';
import { kelvoTypography } from './kelvoTypography';
import type { BaseTokens, Typography } from './types';

type Loader<T> = () => T;

export type ThemeEntry = {
  base: Loader<BaseTokens>;
  typography: Partial<Record<string, Loader<Typography>>>;
};

/**
 * Keeps the first result in the closure, so later calls return the same object. A result of null
 * or undefined isn't kept and would be loaded again.
 */
function once<T>(load: Loader<T>): Loader<T> {
  let value: T | undefined;
  return () => {
    value ??= load();
    return value;
  };
}

const abcLight = () => abcLightBase as BaseTokens;
/**
 * Shared by both "kelvo" modes; whichever is asked for first builds it.
 */
const kelvoLight = once(() => changed(abcLight(), KELVO_CHANGES));

const typographyOf = (faces: Record<'en' | 'ar', Typography>) => ({
  en: () => faces.en,
  ar: () => faces.ar,
});

/** The themes by company and mode. Each is built on first use and then kept. */
export const themeMap: Partial<Record<string, Partial<Record<string, ThemeEntry>>>> = {
  abc: {
    dark: {
      base: once(() => changed(abcLight(), DARK_CHANGES)),
      typography: typographyOf(abcTypography),
    },
    light: { base: abcLight, typography: typographyOf(abcTypography) },
  },
  kelvo: {
    dark: {
      base: once(() => changed(kelvoLight(), DARK_CHANGES)),
      typography: typographyOf(kelvoTypography),
    },
    light: { base: kelvoLight, typography: typographyOf(kelvoTypography) },
  },
};
