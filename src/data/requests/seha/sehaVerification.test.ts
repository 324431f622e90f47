/*
 * Tables of cases for the pure Seha functions: the rules for a beneficiary's number and document,
 * the texts for dates and durations, the reading of a report, and the merging of a cancellation
 * with its leave. Nothing is mocked, and the display cases expect English texts. The sample
 * numbers are shared by several tests, so a change to one affects them all.
 */
import { expect, test } from 'vitest';
import { t } from '@/i18n/i18n';
import {
  getBeneficiaryIdIssue,
  getSehaBeneficiaryProfileSetupBannerKind,
  isStrictlyValidBeneficiaryIdentification,
  resolveSehaBeneficiaryDocumentKind,
} from './sehaBeneficiaryRules';
import {
  formatRetryAfterDate,
  formatSehaLeaveDateRange,
  formatSehaLeaveDuration,
} from './sehaFormatters';
import {
  buildSehaVerificationRequestForLegacyLeaveDetails,
  parseSehaShowRequest,
  parseSehaVerificationDetails,
  withOuterSehaFallback,
} from './sehaRequestParsers';

/**
 * The first digit decides the kind: 1 is a national ID, 2 an iqama, and 4 one of the three digits
 * for a border number. Each sample has the ten digits that the patterns demand.
 */
const CITIZEN = '1012345678';
const RESIDENT = '2012345678';
const VISITOR = '4012345678';

// ' Iqama No. ' is trimmed and lowercased, its space and dot become underscores, and the last
// underscore is cut off, which leaves the known type 'iqama_no'. A Saudi nationality overrides the
// declared type, so a passport is rejected only without it. The last two rows fail on the number
// alone: no pattern starts with 6, and inner spaces aren't removed.
test.each([
  [' ', undefined, undefined, 'missing'],
  [CITIZEN, undefined, true, null],
  [RESIDENT, undefined, true, 'invalid'],
  [CITIZEN, undefined, false, 'invalid'],
  [VISITOR, undefined, false, null],
  [RESIDENT, ' Iqama No. ', undefined, null],
  [VISITOR, 'Iqama No.', undefined, 'invalid'],
  [VISITOR, 'Boarder-Number', undefined, null],
  [CITIZEN, 'National ID', false, 'invalid'],
  [CITIZEN, 'Passport', undefined, 'invalid'],
  [CITIZEN, 'Passport', true, null],
  ['6012345678', undefined, undefined, 'invalid'],
  ['10123 45678', undefined, undefined, 'invalid'],
])('the number "%s" on a document "%s", Saudi: %s, is %s', (number, type, isSaudi, issue) => {
  const person = { documentType: type, isSaudiNational: isSaudi };
  expect(getBeneficiaryIdIssue(number, person)).toBe(issue);
});

// A nationality of true wins over any type, while false matters only for an unlisted type: a
// passport stays 'unsupported', but a visa becomes 'non_saudi'.
test.each([
  ['national-id-number', undefined, 'national_id'],
  ['Boarder Number', undefined, 'border'],
  ['Passport', true, 'national_id'],
  ['Passport', false, 'unsupported'],
  ['Visa', false, 'non_saudi'],
  ['Visa', undefined, 'unknown'],
])('a document "%s", Saudi: %s, is %s', (type, isSaudi, kind) => {
  expect(resolveSehaBeneficiaryDocumentKind(type, isSaudi)).toBe(kind);
});

test('a number without document type and nationality has no issue, but is not strictly valid', () => {
  expect(getBeneficiaryIdIssue(RESIDENT)).toBeNull();
  expect(isStrictlyValidBeneficiaryIdentification(RESIDENT)).toBe(false);
  // The type alone makes the kind known, and it agrees with the leading 2.
  expect(isStrictlyValidBeneficiaryIdentification(RESIDENT, 'iqama')).toBe(true);
});

// The first row distorts the client's own text with curly apostrophes and a double space, which
// the comparison must even out. The second is recognised by the words 'profile' and 'employee'
// beside the document's name. The next two name a document as well, but report a fault instead of
// asking for a number.
test.each([
  [t('seha_beneficiary_id_empty').replaceAll("'", '’').replace(' ', '  '), 'empty'],
  ['Add the National ID to the profile of the employee', 'missing'],
  ['The iqama is invalid', null],
  ['Correct the border number, then retry', null],
  [' ', null],
])('the message "%s" is replaced with the banner "%s"', (message, kind) => {
  expect(getSehaBeneficiaryProfileSetupBannerKind(message)).toBe(kind);
});

// A blank check time counts as no content. In the third row, 'abc' is no number and 'false' no
// boolean, so both disappear; in the fourth, 0 and false are real values and stay.
test.each([
  [{}, null],
  [{ checked_at: ' ' }, null],
  [
    { certificate_id: 123, leave_duration: 'abc', dates_match: 'false' },
    { sick_leave_id: '123', leave_type: '', leave_dates: { from: '', to: '' } },
  ],
  [
    { leave_type: 'Sick', leave_duration: 0, leave_type_match: false, verified_at: ' now ' },
    {
      sick_leave_id: '',
      leave_type: 'Sick',
      leave_dates: { from: '', to: '' },
      leave_duration: 0,
      leave_type_match: false,
      checked_at: 'now',
    },
  ],
])('the report %j is read as %j', (raw, details) => {
  // Unlike toEqual, this also fails when a key is present with the value undefined.
  expect(parseSehaVerificationDetails(raw)).toStrictEqual(details);
});

test('an id number in another field is added to the employee', () => {
  // The employee has a document type but no number, so the number must come from employee_info
  // without displacing the type.
  const employee = { id: 4, identification_info: { document_type: 'iqama' } };
  const { seha_id, employee: merged } = parseSehaShowRequest({
    seha_verification_status: ' NOT_SUBMITTED',
    seha_id: 5,
    employee,
    employee_info: { employee: { iqama_number: RESIDENT, is_saudi_national: false } },
  });
  // The status is recognised despite its leading space and capitals, so the ID 5 is cleared.
  expect(seha_id).toBeNull();
  expect(merged).toEqual({
    id: 4,
    is_saudi_national: false,
    identification_info: { document_type: 'iqama', document_number: RESIDENT },
  });
});

test('unknown dates and durations are shown as a dash', () => {
  expect(formatSehaLeaveDateRange('2026-03-01', '2026-03-02')).toBe('01 Mar 2026 - 02 Mar 2026');
  expect(formatSehaLeaveDateRange('2026-03-01')).toBe('—');
  expect([0, 1, 3, null].map(formatSehaLeaveDuration)).toEqual(['0 days', '1 day', '3 days', '—']);
  // An unreadable retry time is shown as it came.
  expect([formatRetryAfterDate('soon'), formatRetryAfterDate('')]).toEqual(['soon', undefined]);
});

test('a cancellation shows the verification of its leave, whichever record contains it', () => {
  // The blank ID in the metadata isn't null, so merging keeps it; the parser then skips it and
  // takes 42, as text. The status exists only in the cancellation's metadata.
  const leave = { id: 7, leave_type: 'sick', metadata: { seha_id: ' ' }, seha_id: 42 };
  const cancellation = { id: 9, metadata: { seha_verification_status: 'verified' } };
  expect(parseSehaShowRequest(withOuterSehaFallback(leave, cancellation))).toMatchObject({
    id: 7,
    seha_verification_status: 'verified',
    seha_id: '42',
  });
});

const leave = { id: 7, seha_id: null, metadata: { seha_id: 5, source: 'web' } };
const cancellation = {
  id: 9,
  is_cancellation_request: true,
  seha_id: 42,
  metadata: { seha_id: 6 },
};

// The row with {} covers two undefined ids, which would be equal in a plain comparison. In the
// cancellation's row, 42 fills the leave's null, while the leave's metadata keeps its 5 against
// the cancellation's 6.
test.each([
  ['the open leave, as it is', leave, 7, leave],
  ['nothing for one left over from another request', leave, 9, undefined],
  ['nothing when the id is a string', leave, '7', undefined],
  ['nothing before anything has loaded', {}, undefined, undefined],
  [
    'the leave that a cancellation is about, with what only the cancellation says',
    { ...cancellation, request: leave },
    9,
    { ...leave, seha_id: 42 },
  ],
  ['nothing for a cancellation without its leave', cancellation, 9, undefined],
])('the leave to verify is %s', (_, stored, shownId, expected) => {
  expect(buildSehaVerificationRequestForLegacyLeaveDetails(stored, shownId)).toEqual(expected);
});
