import { matchesFilterQuery } from '@/utils/findText';

/** Items are records of any service; their fields are named by the caller. */
export type OptionField<Item> = keyof Item & string;

export function getText<Item extends object>(
  item: Item | undefined,
  field: OptionField<Item> | undefined,
): string {
  const value = item && field ? item[field] : undefined;
  return value === undefined || value === null ? '' : String(value);
}

export function findChoice<Item extends object>(
  value: Item | string | null | undefined,
  items: readonly Item[],
  labelField: OptionField<Item>,
): Item | undefined {
  if (!value) return undefined;
  return typeof value === 'object' ? value : items.find((item) => item[labelField] === value);
}

/** A form may have an id as text that the service sends as a number. */
export const isSameOption = (left: unknown, right: unknown): boolean =>
  left !== undefined && left !== null && String(left) === String(right);

export function searchOptions<Item extends object>(
  items: readonly Item[],
  search: string,
  fields: readonly (OptionField<Item> | undefined)[],
): readonly Item[] {
  return items.filter((item) =>
    matchesFilterQuery(search, ...fields.map((field) => getText(item, field))),
  );
}
