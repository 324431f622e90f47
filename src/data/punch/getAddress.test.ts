/*
 * Checks the order of choice for an address: the app's language, then `address_i18n`, then the
 * other language.
 */
import { expect, test } from 'vitest';
import { getAddress } from './getAddress';

// The empty Arabic address in the second row counts as missing.
test.each([
  ['en', { address_ar: 'العليا', address_en: 'Olaya', address_i18n: 'Olaya Road' }, 'Olaya'],
  ['ar', { address_ar: '', address_en: 'Olaya', address_i18n: 'طريق العليا' }, 'طريق العليا'],
  ['en', { address_ar: 'العليا' }, 'العليا'],
])('in "%s", the address of %j is %s', (language, addresses, expected) => {
  expect(getAddress(addresses, language)).toBe(expected);
});
