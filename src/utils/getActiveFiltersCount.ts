/** How many choices a filter holds: set flags, texts and numbers, however deep they lie. */
export function getActiveFiltersCount(value: unknown): number {
  if (typeof value === 'object' && value !== null) {
    return Object.values(value).reduce<number>((sum, one) => sum + getActiveFiltersCount(one), 0);
  }
  return value || value === 0 ? 1 : 0;
}
