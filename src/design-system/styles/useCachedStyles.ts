import { getCachedFor } from './themedStyleCache';

/**
 * A cached style sheet that doesn't depend on the theme. It is rebuilt when `dependencies` changes.
 */
export function useCachedStyles<Styles>(
  name: string,
  factory: () => Styles,
  dependencies?: unknown,
): Styles {
  return getCachedFor(`cache.${name}`, factory, dependencies);
}
