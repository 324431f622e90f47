/** An option, and an entry of the list of what was chosen. */
export type Choice = {
  label: string;
  value: string | number;
  /** Of the record that the service already keeps for this entry. */
  id?: number | string | null;
  /** Taken out; stays in the list, so that the service can be told to delete its record. */
  _destroy?: boolean;
};

export const has = (list: readonly Choice[], { value }: Choice): boolean =>
  list.some((entry) => entry.value === value);

export const isSameSelection = (left: readonly Choice[], right: readonly Choice[]): boolean =>
  left.length === right.length &&
  left.every((entry, index) => {
    const other = right[index];
    return entry.value === other?.value && !entry._destroy === !other._destroy;
  });

export const toggle = (list: readonly Choice[], option: Choice): Choice[] =>
  has(list, option) ? list.filter(({ value }) => value !== option.value) : [...list, option];

export const markRemoved = (list: readonly Choice[], { label, value, id }: Choice): Choice[] =>
  list.map((entry) => (entry.value === value ? { label, value, id, _destroy: true } : entry));
