export type SelectSheetItem = {
  id: string | number;
  title: string;
  /** A second, smaller line. */
  metadata?: string;
};

/** Compares as text, since a form may have "7" where the item has 7. */
export function findItem<Item extends SelectSheetItem>(
  data: readonly Item[],
  valueKey: keyof Item,
  value: unknown,
): Item | undefined {
  if (value === null || value === undefined || value === '') return undefined;
  return data.find((item) => String(item[valueKey]) === String(value));
}
