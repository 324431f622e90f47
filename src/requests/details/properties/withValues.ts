import type { RequestDetailsProperty } from './RequestDetailsProperty';

/** Leaves out what the service didn't say; 0 says nothing either. */
export const withValues = (rows: RequestDetailsProperty[]): RequestDetailsProperty[] =>
  rows.filter((row) => 'value' in row && row.value && row.value !== '0');

/** Says of every fact that the service didn't give that it is missing. */
export const withDashes = (rows: RequestDetailsProperty[]): RequestDetailsProperty[] =>
  rows.map((row) => {
    if (!('value' in row) || row.value || row.value === 0) return row;
    const { id, label, labelKey } = row;
    return { type: 'text', id, label, labelKey, value: '--' };
  });
