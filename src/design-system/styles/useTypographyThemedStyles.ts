/*
 * Gives components sheets built from the text styles of the nearest `TokenProvider`, reading them
 * from the shared cache after the first build.
 */
import {
  type TypographyMeta,
  type TypographyTokenContext,
  useTypographyDesignTokens,
} from '../theme/TokenProvider';
import type { Typography } from '../tokens/types';
import { getCached } from './themedStyleCache';

/** Like `useBaseThemedStyles`, for sheets that depend on the text styles of the language. */
export function useTypographyThemedStyles<Styles, Argument = undefined>(
  name: string,
  factory: (tokens: Typography, meta: TypographyMeta, argument: Argument) => Styles,
  argument?: Argument,
): TypographyTokenContext & { themedStyles: Styles } {
  const { tokens, meta } = useTypographyDesignTokens();
  // The mode isn't part of the key, so sheets survive a switch between light and dark. The prefix
  // `t.` keeps them apart from base sheets of the same name.
  const key = `t.${name}.${meta.company}.l${meta.locale}`;
  const themedStyles = getCached(key, () => factory(tokens, meta, argument as Argument));
  return { themedStyles, tokens, meta };
}
