import { type BaseMeta, type BaseTokenContext, useBaseDesignTokens } from '../theme/TokenProvider';
import type { BaseTokens } from '../tokens/types';
import { getCached } from './themedStyleCache';

/**
 * Builds a style sheet once for each company and mode. `name` is its key in a cache that the whole
 * client shares. `argument` isn't part of the key, so a sheet that depends on it must contain it in
 * its name.
 */
export function useBaseThemedStyles<Styles, Argument = undefined>(
  name: string,
  factory: (tokens: BaseTokens, meta: BaseMeta, argument: Argument) => Styles,
  argument?: Argument,
): BaseTokenContext & { themedStyles: Styles } {
  const { tokens, meta } = useBaseDesignTokens();
  const key = `b.${name}.${meta.company}.t${meta.themeMode}`;
  const themedStyles = getCached(key, () => factory(tokens, meta, argument as Argument));
  return { themedStyles, tokens, meta };
}
