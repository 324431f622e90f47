import type { ExpenseClaimRecord } from '@/data/spend/SpendRecords';
import type { SpendCategory } from '@/data/spend/SpendReference';

/** Categories and their parts; a claim keeps the one that it has, even if it is offered no more. */
export function getCategoryItems(
  categories: readonly SpendCategory[] = [],
  claim?: ExpenseClaimRecord | null,
) {
  const items = categories.flatMap(({ id, name_i18n, sub_categories = [] }) => [
    { id, title: name_i18n, metadata: undefined as string | undefined },
    ...sub_categories.map((part) => ({ id: part.id, title: part.name_i18n, metadata: name_i18n })),
  ]);
  const { spend_category_id: kept, category } = claim ?? {};
  if (!kept || !category || items.some(({ id }) => id === kept)) return items;
  return [{ id: kept, title: category, metadata: undefined }, ...items];
}
