type Fields = Record<string, unknown>;

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

function isEqual(one: unknown, other: unknown): boolean {
  if (!isObject(one) || !isObject(other)) return Object.is(one, other);
  const names = Object.keys(one);
  return (
    Array.isArray(one) === Array.isArray(other) &&
    names.length === Object.keys(other).length &&
    names.every((name) => Object.hasOwn(other, name) && isEqual(one[name], other[name]))
  );
}

/**
 * The fields of `next` that differ from `base`, at any depth; removed ones are null. A changed list
 * becomes a record with its changed indexes.
 */
export function deepDiff(next: object, base: object): Fields {
  const now = next as Fields;
  const before = base as Fields;
  const changes: Fields = {};
  for (const name of Object.keys(before)) {
    if (now[name] === undefined) changes[name] = null;
  }
  for (const [name, value] of Object.entries(now)) {
    const former = before[name];
    if (isEqual(value, former)) continue;
    changes[name] = isObject(value) && isObject(former) ? deepDiff(value, former) : value;
  }
  return changes;
}
