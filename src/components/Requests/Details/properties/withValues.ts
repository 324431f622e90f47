import type { RequestDetailsProperty } from './RequestDetailsProperty';

/** Leaves out what the service didn't say; 0 says nothing either. */
export const withValues = (rows: RequestDetailsProperty[]): RequestDetailsProperty[] =>
  rows.filter((row) => 'value' in row && row.value && row.value !== '0');
