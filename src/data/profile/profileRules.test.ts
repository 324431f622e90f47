/*
 * Checks the rules for entered phone numbers and for changed Kuwaiti address fields.
 */
import { expect, test } from 'vitest';
import { findPhoneFault } from './findPhoneFault';
import { getChangedKuwaitAddressFields } from './kuwaitAddress';

// Without a calling code only the digits are checked, so the short 51234 passes. An empty number
// is a fault, but an undefined one is not.
test.each([
  ['512345678', '+966', undefined],
  ['512345678', '966', undefined],
  ['512345678', 966, undefined],
  ['51234', '966', 'invalid_phone'],
  ['51234', '', undefined],
  ['5123 45678', '966', 'Must_be_a_number'],
  ['', '966', 'Must_be_a_number'],
  [undefined, '966', undefined],
])('the number %j with the calling code %j has the error %s', (telephone, code, fault) => {
  expect(findPhoneFault(telephone, code)).toBe(fault);
});

test('an emptied address field counts as changed, a missing one does not', () => {
  const old = { governorate: 'Hawalli', area: null, block: '4' };
  expect(getChangedKuwaitAddressFields({ governorate: '', area: '', block: '4' }, old)).toEqual({
    governorate: '',
  });
  // Without a new address, the fields that had a value count as emptied; `area` was already null.
  expect(getChangedKuwaitAddressFields(undefined, old)).toEqual({ governorate: '', block: '' });
});
