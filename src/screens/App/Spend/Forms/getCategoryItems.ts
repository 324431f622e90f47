import type { ExpenseClaimRecord } from '@/data/spend/SpendRecords';
import type { SpendCategory } from '@/data/spend/SpendReference';

/** A claim keeps its category even when that is no longer offered. */
export function getCategoryItems(
  categories: readonly SpendCategory[] = [],
  claim?: ExpenseClaimRecord | null,
) {
  const items = categories.map(({ id, name_i18n }) => ({ id, title: name_i18n }));
  const { spend_category_id: kept, category } = claim ?? {};
  if (!kept || !category || items.some(({ id }) => id === kept)) return items;
  return [{ id: kept, title: category }, ...items];
}
