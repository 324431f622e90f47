/*
 * Holds the fixed data of spending: categories with their limits, exchange rates, and the words
 * for states. Two lookups read it, and both answer undefined for what they do not know, so callers
 * have to handle that.
 */
import { type Words, words } from '../words.ts';

/**
 * A null limit means that the category has none.
 */
const category = (
  id: number,
  name: Words,
  category_type: string,
  /** What the policy covers of one purchase, in riyals. */
  limit: number | null,
  sub_categories: { id: number; name_i18n: Words }[] = [],
) => ({ id, name, category_type, limit, sub_categories });

/**
 * Categories and their parts share one range of ids, because `findCategory` looks for either by id
 * alone. With a duplicate, the earlier entry would hide the later one.
 */
export const CATEGORIES = [
  category(1, words('Meals', 'وجبات'), 'food', 300, [
    { id: 11, name_i18n: words('Client meals', 'وجبات مع العملاء') },
    { id: 12, name_i18n: words('Team meals', 'وجبات الفريق') },
  ]),
  category(2, words('Transport', 'مواصلات'), 'travel', 500, [
    { id: 21, name_i18n: words('Taxi', 'سيارة أجرة') },
    { id: 22, name_i18n: words('Fuel', 'وقود') },
  ]),
  category(3, words('Accommodation', 'إقامة'), 'travel', 1500),
  category(4, words('Office supplies', 'مستلزمات مكتبية'), 'office', null),
  category(5, words('Software and subscriptions', 'برامج واشتراكات'), 'office', null),
  category(6, words('Training', 'تدريب'), 'people', 4000),
];

/** A category or one of its parts; parts share the limit. */
export function findCategory(id: number | null) {
  // Id 21 gives "Taxi" with the limit of its parent, 500. A null id matches nothing.
  for (const { name, limit, sub_categories, ...more } of CATEGORIES) {
    if (more.id === id) return { id, name, limit };
    const part = sub_categories.find((each) => each.id === id);
    if (part) return { id: part.id, name: part.name_i18n, limit };
  }
  return undefined;
}

/** Riyals for one unit. */
const RATES: Record<string, number> = {
  SAR: 1,
  AED: 1.0211,
  KWD: 12.214,
  USD: 3.75,
  EUR: 4.0625,
  JPY: 0.0248,
};

export const rateBetween = (from: string, to: string): number | undefined => {
  const [one, other] = [RATES[from], RATES[to]];
  // Goes through riyals and rounds to six decimals: EUR to USD is 4.0625 / 3.75 = 1.083333.
  return one && other ? Number((one / other).toFixed(6)) : undefined;
};

export const STATUS_WORDS = {
  draft: words('Draft', 'مسودة'),
  in_review: words('In review', 'قيد المراجعة'),
  approved: words('Approved', 'معتمدة'),
  rejected: words('Rejected', 'مرفوضة'),
  paid: words('Paid', 'مدفوعة'),
};

export const SYNC_WORDS = {
  synced: words('Synced', 'مربوط'),
  partially_synced: words('Partially synced', 'مربوط جزئيًا'),
  sync_failed: words('Sync failed', 'فشل الربط'),
  not_synced: words('Not synced', 'غير مربوط'),
};
