/** Without a condition, the value itself decides. */
export function getValueIfTruthy<T>(value: T, ...condition: [] | [condition: unknown]) {
  const decides = condition.length > 0 && condition[0] !== undefined ? condition[0] : value;
  return decides ? value : undefined;
}

/** The same for a value that is costly to make. */
export function computeValueIfTruthy<T>(
  produce: (() => T) | undefined,
  ...condition: [] | [condition: unknown]
): T | undefined {
  return getValueIfTruthy(produce, ...condition)?.();
}

export const capitalize = <T extends string>(text: T) =>
  (text.charAt(0).toUpperCase() + text.slice(1)) as Capitalize<T>;

export const uncapitalize = <T extends string>(text: T) =>
  (text.charAt(0).toLowerCase() + text.slice(1)) as Uncapitalize<T>;

type Options<Item, Value> = {
  array?: readonly Item[] | null;
  keySelector?: (item: Item) => string;
  valueSelector?: (item: Item) => Value;
  filterSelector?: (item: Item) => boolean;
};

const getKey = (item: unknown) =>
  typeof item === 'string' || typeof item === 'number' ? String(item) : JSON.stringify(item);

export function convertArrayToRecord<Item, Value = Item>({
  array,
  keySelector = getKey,
  valueSelector = (item) => item as unknown as Value,
  filterSelector = () => true,
}: Options<Item, Value>): Record<string, Value> {
  const accepted = (array ?? []).filter((item) => filterSelector(item));
  return Object.fromEntries(accepted.map((item) => [keySelector(item), valueSelector(item)]));
}
