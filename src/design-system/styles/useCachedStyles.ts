import { getCachedFor } from './themedStyleCache';

/** A memoised sheet that needs no tokens; rebuilt when its dependency changes. */
export function useCachedStyles<Styles>(
  name: string,
  factory: () => Styles,
  dependencies?: unknown,
): Styles {
  return getCachedFor(`cache.${name}`, factory, dependencies);
}
