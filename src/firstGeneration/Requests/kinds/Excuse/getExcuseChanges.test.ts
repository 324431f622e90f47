/*
 * Checks, for four excuse types, which rows getExcuseChanges returns and how they read, with "!"
 * standing for isBad.
 */
import { expect, test } from 'vitest';
import { t } from '@/i18n/i18n';
import { getExcuseChanges } from './getExcuseChanges';

/**
 * There is no allowed_shortage here, so the early_departure case covers a change that is absent.
 */
const record_changes = {
  status_i18n: { from: 'Absent', to: 'Excused' },
  allowed_delay: { from: 0, to: 30 },
  deductable: { from: 30, to: 0 },
};

test.each([
  ['full_day', 'Status: Absent! > Excused'],
  ['late_arrival', 'Allowed delay: -- > 30 mins'],
  ['early_departure', 'Allowed shortage: -- > --'],
  ['middle_of_day', 'Status: -- > --'],
])('an excuse of type %s changes "%s"', (excuse_type, change) => {
  const changes = getExcuseChanges({ excuse_type, record_changes }, t).map(
    ({ title, from, to }) =>
      `${title}: ${[from, to].map(({ text, isBad }) => text + (isBad ? '!' : '')).join(' > ')}`,
  );
  // Comparing the whole array also fixes the order and the number of rows.
  expect(changes).toEqual([change, 'Deductable: 30 mins! > --']);
});
