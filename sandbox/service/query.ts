export type Query = { [name: string]: string | Query | (string | Query)[] };

/** The parameters under the names with which they arrived. */
export function flatQuery(search: URLSearchParams): Record<string, string | string[]> {
  const flat: Record<string, string | string[]> = {};
  for (const name of new Set(search.keys())) {
    const values = search.getAll(name);
    flat[name] = name.endsWith('[]') || values.length > 1 ? values : (values[0] ?? '');
  }
  return flat;
}

/** Puts `a[b]=1&a[c][]=2` together as `{a: {b: "1", c: ["2"]}}`. */
export function nestedQuery(search: URLSearchParams): Query {
  const root: Query = {};
  for (const [name, value] of search) {
    const [first = '', ...members] = name.replaceAll(']', '').split('[');
    let parent = root;
    let key = first;
    for (const member of members) {
      if (member === '') {
        const list = parent[key];
        parent[key] = Array.isArray(list) ? [...list, value] : [value];
        key = '';
        break;
      }
      const inner = parent[key];
      const next = typeof inner === 'object' && !Array.isArray(inner) ? inner : {};
      parent[key] = next;
      parent = next;
      key = member;
    }
    // The last value of a repeated parameter counts: the client adds a call's own parameters after
    // its defaults.
    if (key !== '') parent[key] = value;
  }
  return root;
}
