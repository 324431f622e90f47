/*
 * Checks which stored company records `readStoredCompany` accepts, by age and by company. The
 * current time is passed in, so the limits can be tested to the millisecond without a fake clock.
 */
import { beforeEach, expect, test } from 'vitest';
import { getStorage } from '@/core/storage/getStorage';
import { dedupedInitializeMigratedStorage } from '@/core/storage/migratedStorage';
import { COMPANY_VALIDATION_MAX_AGE_MS, readStoredCompany } from './companyValidationQuery';

const SAVED_AT = 1_000_000;

beforeEach(async () => {
  await dedupedInitializeMigratedStorage();
  // An empty object is enough as data, because the reader checks only that it is an object.
  getStorage().companyValidation = { companyName: 'acme', updatedAt: SAVED_AT, data: {} };
});

test.each([
  ['fresh', 'acme', SAVED_AT, true],
  ['as old as may be', 'acme', SAVED_AT + COMPANY_VALIDATION_MAX_AGE_MS, true],
  ['too old', 'acme', SAVED_AT + COMPANY_VALIDATION_MAX_AGE_MS + 1, false],
  ['from the future', 'acme', SAVED_AT - 1, false],
  ["another company's", 'other', SAVED_AT, false],
])('a stored copy that is %s (company "%s", time %i) is used: %s', (_, slug, now, isUsed) => {
  expect(readStoredCompany(slug, now) !== undefined).toBe(isUsed);
});
