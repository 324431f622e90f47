import { isRecord } from './isRecord';

type Fields = Record<string, unknown>;

/** A copy without empty texts, zeros, falses, empty lists and records in which nothing is left. */
export function filterEmptyFields(record: Fields): Fields {
  const entries = Object.entries(record)
    .map(([key, value]) => [key, isRecord(value) ? filterEmptyFields(value) : value] as const)
    .filter(([, value]) =>
      typeof value === 'object' && value !== null ? Object.keys(value).length > 0 : Boolean(value),
    );
  return Object.fromEntries(entries);
}

/**
 * Removes members that are null, at any depth, so that default values apply to them as well.
 * `meanings` has the values of members, by name, for which null means something else.
 */
export function withoutNulls<Value>(value: Value, meanings: Fields = {}): Value {
  if (Array.isArray(value)) return value.map((entry) => withoutNulls(entry, meanings)) as Value;
  if (!isRecord(value)) return value;
  const known = Object.entries(value)
    .map(([name, member]) => [name, member ?? meanings[name]] as const)
    .filter(([, member]) => member !== undefined);
  return Object.fromEntries(
    known.map(([name, member]) => [name, withoutNulls(member, meanings)]),
  ) as Value;
}

/** Checks only the first element; false for an empty list. */
export function isArrayofPrimitives(list: readonly unknown[]): boolean {
  if (list.length === 0) return false;
  const [first] = list;
  return first === undefined || ['string', 'number', 'boolean', 'symbol'].includes(typeof first);
}

/** Removes a value from a list, or adds it at the end. */
export const toggleValue = <Value>(
  values: readonly Value[] | undefined = [],
  value: Value,
): Value[] =>
  values.includes(value) ? values.filter((other) => other !== value) : [...values, value];

/** Keeps only the first of several rows with the same key. */
export function getUniqueRows<Row>(
  rows: readonly Row[],
  getKey: (row: Row, index: number) => string,
): Row[] {
  const keys = new Set<string>();
  return rows.filter((row, index) => {
    if (row === null || row === undefined) return false;
    const key = getKey(row, index);
    return !keys.has(key) && keys.add(key);
  });
}
