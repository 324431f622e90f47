import { type BaseMeta, type BaseTokenContext, useBaseDesignTokens } from '../theme/TokenProvider';
import type { BaseTokens } from '../tokens/types';
import { getCached } from './themedStyleCache';

/**
 * The style sheet `name`, memoised for each company and mode. Names are shared by the whole
 * client, and the argument is no part of the key: a sheet that depends on it carries it in its name.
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
