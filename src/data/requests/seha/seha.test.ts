/*
 * Tables of inputs and expected results for the pure helpers behind the Seha section: reading a
 * status, naming a leave type, and deciding on the badge, the ID field and the ID's format. The
 * rows sit at the edges of the rules, such as blanks, letter case and values of the wrong type.
 */
import { expect, test } from 'vitest';
import { getLeaveTypeName } from './getLeaveTypeName';
import { SAUDI_COUNTRY_NAME, shouldShowSehaIdField, validateSehaId } from './sehaEligibility';
import {
  normalizeSehaVerificationStatus,
  shouldShowSehaListSubStatus,
} from './sehaVerificationStatus';

// Case and outer spaces don't matter, and a mismatch of the date alone is read as the general one.
// An unrelated status gives null, not an error.
test.each([
  [' Verified ', 'seha_verified'],
  ['CANCELLED', 'canceled'],
  ['date_mismatch', 'seha_mismatch'],
  ['approved', null],
  ['', null],
])('the status "%s" is read as %s', (text, status) => {
  expect(normalizeSehaVerificationStatus(text)).toBe(status);
});

// `leave_type_name` wins and is returned unchanged, hence the lowercase "sick" in the fourth row.
// The other sources get sentence case, and an empty inner `leave_type` falls through to `name`.
test.each([
  [{ leave_type: 'SICK' }, 'Sick'],
  [{ leave_type: { label: 'Sick leave (pregnancy)' } }, 'Sick'],
  [{ leave_type: { leave_type: '', name: 'annual leave' } }, 'Annual leave'],
  [{ leave_type_name: 'sick', leave_type: 'annual' }, 'sick'],
  [{ leave_type: null }, undefined],
])('the leave type of %j is %s', (request, name) => {
  expect(getLeaveTypeName(request)).toBe(name);
});

// An empty status still counts as the leave's own and hides the one in the metadata, whereas an
// absent one lets it through.
test.each([
  ['its own status', { seha_verification_status: 'pending' }, true],
  ['only one in its metadata', { metadata: { seha_verification_status: 'verified' } }, true],
  [
    'an empty status of its own',
    { seha_verification_status: '', metadata: { seha_verification_status: 'verified' } },
    false,
  ],
  ['a status that is no text', { metadata: { seha_verification_status: 1 } }, false],
])('a sick leave with %s shows a badge: %s', (_, facts, isShown) => {
  expect(shouldShowSehaListSubStatus({ leave_type: 'sick', ...facts }, true)).toBe(isShown);
});

// Sick leave is asked for the ID even with the setting off; maternity and paternity need exactly
// `true`, so the text "true" fails. The country's name has to match in case as well.
test.each([
  ['Sick', false, SAUDI_COUNTRY_NAME, true],
  ['Maternity', false, SAUDI_COUNTRY_NAME, false],
  ['Paternity', true, SAUDI_COUNTRY_NAME, true],
  ['maternity', 'true', SAUDI_COUNTRY_NAME, false],
  ['sick', true, SAUDI_COUNTRY_NAME.toLowerCase(), false],
  ['annual', true, SAUDI_COUNTRY_NAME, false],
])(
  '%s leave, verification %s, in %s asks for the ID: %s',
  (leaveType, setting, country, isAsked) => {
    expect(
      shouldShowSehaIdField({ leaveType, sehaVerificationEnabled: setting, countryName: country }),
    ).toBe(isAsked);
  },
);

// Spaces around the ID are ignored, but not within it, and the prefix needs capitals and something
// after it. Being required matters only for an empty ID.
test.each([
  [' PSL123 ', true, undefined],
  ['psl123', false, 'seha_id_format_error'],
  ['PSL', false, 'seha_id_format_error'],
  ['PSL 123', false, 'seha_id_format_error'],
  [' ', true, 'seha_id_empty_error'],
  [undefined, false, undefined],
])('the ID "%s" (required: %s) has the error %s', (id, isRequired, error) => {
  expect(validateSehaId(id, isRequired)).toBe(error);
});
