/**
 * The number of active choices in a filter: flags that are set, texts and numbers, nested ones
 * included.
 */
export function getActiveFiltersCount(value: unknown): number {
  if (typeof value === 'object' && value !== null) {
    return Object.values(value).reduce<number>((sum, one) => sum + getActiveFiltersCount(one), 0);
  }
  return value || value === 0 ? 1 : 0;
}
