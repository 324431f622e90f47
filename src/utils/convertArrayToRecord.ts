/**
 * Turns a list into a record: the filter runs first, so neither selector sees a rejected item, and
 * a null or undefined list gives an empty record. Without selectors, the item itself is the value
 * and supplies the key.
 */
type RecordRules<Item, Value> = {
  array: readonly Item[] | null | undefined;
  keySelector?: (item: Item) => string | number;
  valueSelector?: (item: Item) => Value;
  filterSelector?: (item: Item) => boolean;
};

/**
 * Items other than texts and numbers are keyed by their JSON, so two objects with equal fields in
 * the same order share a key.
 */
function toKey(item: unknown): string | number {
  return typeof item === 'string' || typeof item === 'number' ? item : JSON.stringify(item);
}

/** A later item replaces an earlier one with the same key. */
export function convertArrayToRecord<Item, Value = Item>({
  array,
  keySelector = toKey,
  valueSelector = (item) => item as unknown as Value,
  filterSelector = () => true,
}: RecordRules<Item, Value>): Record<string, Value> {
  const items = (array ?? []).filter(filterSelector);
  return Object.fromEntries(items.map((item) => [keySelector(item), valueSelector(item)]));
}
