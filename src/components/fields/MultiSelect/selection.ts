/** An option, or an entry in the list of chosen ones. */
export type Choice = {
  label: string;
  value: string | number;
  /** Id of the record that the service already has for this entry. */
  id?: number | string | null;
  /**
   * The entry was removed. It stays in the list, so that the request can ask the service to delete
   * its record.
   */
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
