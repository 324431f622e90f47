import type { TranslationKey } from '@/i18n/i18n';
import type { RequestDetailsProperty } from './RequestDetailsProperty';

/** Removes rows whose value is missing or 0. */
export const withValues = (rows: RequestDetailsProperty[]): RequestDetailsProperty[] =>
  rows.filter((row) => 'value' in row && row.value && row.value !== '0');

/** Shows a dash for missing values. */
export const withDashes = (rows: RequestDetailsProperty[]): RequestDetailsProperty[] =>
  rows.map((row) => {
    const isSaid =
      row.type === 'badges'
        ? row.badges.length > 0
        : !('value' in row) || row.value || row.value === 0;
    if (isSaid) return row;
    const { id, label, labelKey } = row;
    return { type: 'text', id, label, labelKey, value: '--' };
  });

/** Returns the row for a value that was chosen from several options, shown as a badge. */
export const getChoiceRow = (
  labelKey: TranslationKey,
  text: string | null | undefined,
): RequestDetailsProperty => ({ type: 'badges', labelKey, badges: text ? [{ text }] : [] });
