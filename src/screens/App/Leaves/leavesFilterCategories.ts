import type { TranslationKey } from '@/i18n/i18n';

/** The filters of the leave history, in the order of the filter sheet. */
export const leavesFilterCategories = [
  { fieldPath: 'year', labelKey: 'Year' },
  { fieldPath: 'type', labelKey: 'label.type' },
] as const satisfies readonly { fieldPath: string; labelKey: TranslationKey }[];
