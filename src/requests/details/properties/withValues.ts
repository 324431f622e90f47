import type { TranslationKey } from '@/i18n/i18n';
import type { RequestDetailsProperty } from './RequestDetailsProperty';

/** Leaves out what the service didn't say; 0 says nothing either. */
export const withValues = (rows: RequestDetailsProperty[]): RequestDetailsProperty[] =>
  rows.filter((row) => 'value' in row && row.value && row.value !== '0');

/** Says of every fact that the service didn't give that it is missing. */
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

/** A text that is one of several choices. */
export const getChoiceRow = (
  labelKey: TranslationKey,
  text: string | null | undefined,
): RequestDetailsProperty => ({ type: 'badges', labelKey, badges: text ? [{ text }] : [] });
