/*
 * Loads the theme of a company, mode and locale and shares it through two contexts, one for text
 * styles and one for all other tokens. Each context pairs its tokens with a `meta`, from which the
 * themed style hooks form their cache keys.
 */
import { createContext, type PropsWithChildren, use } from 'react';
import type { BaseTokens, Typography } from '../tokens/types';
import { loadTheme, type ThemeSelection } from './loadTheme';

export type BaseMeta = { company: string; themeMode: string };
export type TypographyMeta = { company: string; locale: string };
export type BaseTokenContext = { tokens: BaseTokens; meta: BaseMeta };
export type TypographyTokenContext = { tokens: Typography; meta: TypographyMeta };

const BaseContext = createContext<BaseTokenContext | null>(null);
const TypographyContext = createContext<TypographyTokenContext | null>(null);

/**
 * `meta` contains the requested theme, even when it couldn't be loaded and the default tokens are
 * used.
 */
function getContexts({ company, mode, locale }: ThemeSelection) {
  // Everything except `typography` goes into the base context, so a new group of tokens gets there
  // without a change here.
  const { typography, ...base } = loadTheme({ company, mode, locale });
  return {
    base: { tokens: base, meta: { company, themeMode: mode } },
    typography: { tokens: typography, meta: { company, locale } },
  };
}

export function TokenProvider({
  company,
  mode,
  locale,
  children,
}: PropsWithChildren<ThemeSelection>) {
  // Loading is synchronous, so the children have tokens from their first render. If even the
  // default theme fails, the error is thrown while rendering.
  const contexts = getContexts({ company, mode, locale });
  return (
    <BaseContext value={contexts.base}>
      <TypographyContext value={contexts.typography}>{children}</TypographyContext>
    </BaseContext>
  );
}

export function useBaseDesignTokens(): BaseTokenContext {
  const context = use(BaseContext);
  // `null` is the context's default and means that no provider is above the caller.
  if (!context) throw new Error('useBaseDesignTokens must be used within a TokenProvider');
  return context;
}

export function useTypographyDesignTokens(): TypographyTokenContext {
  const context = use(TypographyContext);
  if (!context) throw new Error('useTypographyDesignTokens must be used within a TokenProvider');
  return context;
}
