/*
 * Checks which of a place's address fields is picked for a language, and which one steps in when
 * the preferred field is empty or absent.
 */
import { expect, test } from 'vitest';
import { getAddress } from './getTimeTrackerFooterConfig';

const PLACE = { id: 1, latitude: 24, longitude: 46, radius: 100 };

test.each([
  ['en', { address_ar: 'العليا', address_en: 'Olaya', address_i18n: 'Olaya Road' }, 'Olaya'],
  ['ar', { address_ar: '', address_en: 'Olaya', address_i18n: 'طريق العليا' }, 'طريق العليا'],
  ['en', { address_ar: 'العليا' }, 'العليا'],
])('in "%s", the address of %j is %s', (language, addresses, expected) => {
  expect(getAddress({ ...PLACE, ...addresses }, language)).toBe(expected);
});
