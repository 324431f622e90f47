import { getCachedFor } from './themedStyleCache';

/** A sheet that needs no tokens, built anew when its dependency is another value than last time. */
export function useCachedStyles<Styles>(
  name: string,
  factory: () => Styles,
  dependencies?: unknown,
): Styles {
  return getCachedFor(`cache.${name}`, factory, dependencies);
}
