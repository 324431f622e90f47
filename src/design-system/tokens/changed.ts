type Tree = { readonly [key: string]: unknown };

/**
 * Copies a token tree with the values at some paths replaced. `undefined` removes a member.
 * Unchanged groups are shared with the original.
 */
export function changed<T extends object>(tree: T, values: Record<string, unknown>): T {
  const copy: Record<string, unknown> = { ...(tree as Tree) };
  const below = new Map<string, Record<string, unknown>>();
  for (const [path, value] of Object.entries(values)) {
    const dot = path.indexOf('.');
    if (dot >= 0) {
      const group = path.slice(0, dot);
      below.set(group, { ...below.get(group), [path.slice(dot + 1)]: value });
    } else if (value === undefined) {
      delete copy[path];
    } else {
      copy[path] = value;
    }
  }
  for (const [group, inner] of below) copy[group] = changed(copy[group] as object, inner);
  return copy as T;
}
