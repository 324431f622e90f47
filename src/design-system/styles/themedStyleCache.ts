/** The style sheets of all themes used so far. They are never removed. */
const themedStyleCache = new Map<string, unknown>();

/** When `build` returns nothing, it is called again next time. */
export function getCached<T>(key: string, build: () => T): T {
  const cached = themedStyleCache.get(key) as T | undefined;
  if (cached !== undefined && cached !== null) return cached;
  const built = build();
  themedStyleCache.set(key, built);
  return built;
}

type WithDependency<T> = { styles: T; deps: unknown };

export function getCachedFor<T>(key: string, build: () => T, deps: unknown): T {
  const cached = themedStyleCache.get(key) as WithDependency<T> | undefined;
  if (cached && cached.styles !== undefined && cached.styles !== null && cached.deps === deps) {
    return cached.styles;
  }
  const styles = build();
  themedStyleCache.set(key, { styles, deps });
  return styles;
}
