/*
 * Tests how edits of a profile are sorted into direct edits, bank edits and requests, how typed
 * numbers are tidied, and which values are faults. The cases share one profile and the start
 * values that `getStartValues` makes from it, and each changes a copy of these. No form is drawn:
 * the functions are called in the order that the form uses, with the values tidied first where
 * that matters.
 */
import { expect, test } from 'vitest';
import type { EmployeeProfile } from '@/data/profile/EmployeeProfile';
import { findFaults, getStartValues, tidyNumbers } from './personalForm';
import { getPersonalUpdates } from './personalUpdates';

/**
 * Later tests rely on the gaps: `full_name_ar` is missing, so its fault can be expected. The
 * number 2001 and the null check that values which the form holds in another shape don't count as
 * changed.
 */
const profile: EmployeeProfile = {
  full_name_en: 'Sara',
  telephone: '512345678',
  country_phone_code: '+966',
  identification_info: {
    nationality_id: 1,
    document_number: '1',
    iqama_expiry_date_ar: '1-1-1449',
  },
  address: { building_number: 2001, saudi_postal_code: '13322', governorate: null },
  payment_details: { payment_type: 'Bank', salary_type: 'Bank Account', iban: 'SA1' },
};
const start = getStartValues(profile);
/**
 * The cases spread their own rights over this, so a right that a case doesn't name is denied.
 */
const NOTHING = { canManagePersonal: false, canManageBank: false, canRequestChange: false };
/**
 * Has one change for each path: a plain value, an address value that is cleared, and the account.
 * The cleared postal code must arrive as an empty text and not be left out.
 */
const changed = { ...start, telephone: '599999999', saudi_postal_code: '', account: 'SA2' };

// The right to write goes before the right to request: with all three rights there is no
// `request`. Address values are nested in `address_attributes` in an edit, but lie flat in a
// changeset.
test.each([
  [
    'an employee asks for everything',
    { canRequestChange: true },
    { request: { changeset: { telephone: '599999999', saudi_postal_code: '', iban: 'SA2' } } },
  ],
  [
    'an administrator writes everything',
    { canManagePersonal: true, canManageBank: true, canRequestChange: true },
    {
      edit: { telephone: '599999999', address_attributes: { saudi_postal_code: '' } },
      bank: { iban: 'SA2' },
    },
  ],
  [
    'who manages only people asks for another account',
    { canManagePersonal: true, canRequestChange: true },
    {
      edit: { telephone: '599999999', address_attributes: { saudi_postal_code: '' } },
      request: { changeset: { iban: 'SA2' } },
    },
  ],
  [
    'who manages only payments asks for the rest',
    { canManageBank: true, canRequestChange: true },
    {
      bank: { iban: 'SA2' },
      request: { changeset: { telephone: '599999999', saudi_postal_code: '' } },
    },
  ],
  ['without a right nothing is sent', {}, {}],
])('%s', (_, rights, updates) => {
  // `toEqual` ignores keys whose value is undefined, so this doesn't tell a missing part from an
  // undefined one.
  expect(getPersonalUpdates(changed, profile, { ...NOTHING, ...rights })).toEqual(updates);
});

test('a photo is sent beside the changeset of a request, and unchanged values are not sent', () => {
  const rights = { ...NOTHING, canRequestChange: true };
  const withPhoto = { ...start, avatar: 'data:', avatar_file_name: 'me.jpg' };
  // The empty `changeset` is expected too, so a request for a photo alone still has one.
  expect(getPersonalUpdates(withPhoto, profile, rights)).toEqual({
    request: { avatar: 'data:', avatar_file_name: 'me.jpg', changeset: {} },
  });
  expect(getPersonalUpdates(start, profile, rights)).toEqual({});
});

test('a copied Arabic account number is sent in Western digits without direction marks', () => {
  // The marks at both ends are invisible when the text is shown. The zero after 'SA' must survive,
  // so the digits have to be replaced one by one and not read as a number.
  const copied = { ...start, account: '\u200fSA٠٣٨٠\u200e' };
  const rights = { ...NOTHING, canManageBank: true };
  expect(getPersonalUpdates(tidyNumbers(copied), profile, rights)).toEqual({
    bank: { iban: 'SA0380' },
  });
});

test('a missing name is a fault only for users who may edit it', () => {
  expect(findFaults(start, start, false)).toEqual({});
  expect(findFaults(start, start, true)).toEqual({
    full_name_ar: 'Full_name_in_arabic_is_Required',
  });
});

test('an empty phone number is a fault only when the profile had one', () => {
  const none = { ...start, telephone: '' };
  // The second argument holds the values at the start. Empty before and after is no fault, but
  // clearing '512345678' is.
  expect(findFaults(none, none, false)).toEqual({});
  expect(findFaults(none, start, false)).toEqual({ telephone: 'Must_be_a_number' });
});

// Either separator may be used, but the same one twice, and the year needs four digits. Day 30
// passes and day 31 fails, because a Hijri month has at most 30 days.
test.each([
  ['30-12-1449', true],
  ['1/1/1449', true],
  ['31-12-1449', false],
  ['30-13-1449', false],
  ['30-12/1449', false],
  ['30-12-49', false],
])('the Hijri date %s', (iqama_expiry_date_ar, isRight) => {
  const values = { ...start, iqama_expiry_date_ar };
  const { iqama_expiry_date_ar: fault } = findFaults(values, start, true);
  expect(fault).toBe(isRight ? undefined : 'enterValidHijriDate');
});
