import type { TranslationKey } from '@/i18n/i18n';

/** What the history can be narrowed to, in the order of the sheet. */
export const leavesFilterCategories = [
  { fieldPath: 'year', labelKey: 'Year' },
  { fieldPath: 'type', labelKey: 'label.type' },
] as const satisfies readonly { fieldPath: string; labelKey: TranslationKey }[];
