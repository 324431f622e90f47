import { expect, test } from 'vitest';
import { t } from '@/i18n/i18n';
import { buildSehaVerificationRequestForLegacyLeaveDetails } from './buildSehaVerificationRequestForLegacyLeaveDetails';
import { getSehaBeneficiary } from './getSehaBeneficiary';
import { getSehaViewModel } from './getSehaViewModel';
import {
  parseSehaShowRequest,
  type SehaShowRequest,
  withOuterSehaFallback,
} from './parseSehaShowRequest';
import { getBeneficiaryIdIssue } from './sehaBeneficiaryRules';

const CITIZEN = '1012345678';
const RESIDENT = '2012345678';
const VISITOR = '4012345678';

test.each([
  [' ', undefined, undefined, 'missing'],
  [CITIZEN, undefined, true, undefined],
  [RESIDENT, undefined, true, 'invalid'],
  [CITIZEN, undefined, false, 'invalid'],
  [VISITOR, undefined, false, undefined],
  [RESIDENT, ' Iqama No. ', undefined, undefined],
  [VISITOR, 'Iqama No.', undefined, 'invalid'],
  [VISITOR, 'Boarder-Number', undefined, undefined],
  [CITIZEN, 'National ID', false, 'invalid'],
  [CITIZEN, 'Passport', undefined, 'invalid'],
  [CITIZEN, 'Passport', true, undefined],
  ['6012345678', undefined, undefined, 'invalid'],
  ['10123 45678', undefined, undefined, 'invalid'],
])('the number "%s" on a document "%s", Saudi: %s, is %s', (number, type, isSaudi, issue) => {
  const person = { documentNumber: number, documentType: type, isSaudiNational: isSaudi };
  expect(getBeneficiaryIdIssue(person)).toBe(issue);
});

const REQUEST: SehaShowRequest = {
  status: 'not_found',
  beneficiary: { documentNumber: RESIDENT, documentType: 'iqama' },
};
const COMPLAINT = 'The iqama is invalid.';
const complained = { ...REQUEST, beneficiaryError: COMPLAINT };
const idle = { isLoading: false, isRefetchError: false };

test.each([
  ['stays until the identity is looked up', complained, idle, COMPLAINT],
  [
    'ends with a new number',
    complained,
    { ...idle, data: { documentNumber: VISITOR, documentType: 'border' } },
    undefined,
  ],
  [
    'stays when the new number is no better',
    complained,
    { ...idle, data: { documentNumber: VISITOR, documentType: 'iqama' } },
    COMPLAINT,
  ],
  [
    'stays when the last look-up failed',
    complained,
    { isLoading: false, isRefetchError: true, data: { documentNumber: VISITOR } },
    COMPLAINT,
  ],
  [
    'is none when it only asks to set up the profile',
    { ...REQUEST, beneficiaryError: t('seha_beneficiary_id_missing').replaceAll("'", '’') },
    idle,
    undefined,
  ],
])('what Seha said of somebody %s', (_, request, lookup, complaint) => {
  expect(getSehaBeneficiary(request, lookup, t).complaint).toBe(complaint);
});

test('a number that the profile no longer has is missing; one that is being looked up is not', () => {
  const unknown = { ...REQUEST, beneficiary: {} };
  expect(getSehaBeneficiary(REQUEST, { ...idle, data: {} }, t).issue).toBe('missing');
  expect(getSehaBeneficiary(unknown, { ...idle, isLoading: true }, t).issue).toBeUndefined();
});

const SICK = { leave_type: 'sick', seha_verification_status: 'DATE_MISMATCH ' };

test('a cancellation shows the check of its leave, wherever the service put it', () => {
  const leave = { id: 7, leave_type: 'sick', metadata: { seha_id: ' ' }, seha_id: 42 };
  const cancellation = { id: 9, metadata: { seha_verification_status: 'verified' } };
  expect(parseSehaShowRequest(withOuterSehaFallback(leave, cancellation))).toMatchObject({
    leaveRequestId: 7,
    status: 'seha_verified',
    sehaId: '42',
  });
});

const leave = { id: 7, seha_id: null, metadata: { seha_id: 5, source: 'web' } };
const cancellation = {
  id: 9,
  is_cancellation_request: true,
  seha_id: 42,
  metadata: { seha_id: 6 },
};

test.each([
  ['the open leave, as it is', leave, 7, leave],
  ['nothing for one left over from another request', leave, 9, undefined],
  ['nothing for the number as a text', leave, '7', undefined],
  ['nothing before anything has loaded', {}, undefined, undefined],
  [
    'the leave that a cancellation is about, with what only the cancellation says',
    { ...cancellation, request: leave },
    9,
    { ...leave, seha_id: 42 },
  ],
  ['nothing for a cancellation without its leave', cancellation, 9, undefined],
])('what is checked is %s', (_, stored, shownId, expected) => {
  expect(buildSehaVerificationRequestForLegacyLeaveDetails(stored, shownId)).toEqual(expected);
});

test.each([
  [{ dates_match: false, leave_type_match: true }, 'seha_date_mismatch', ['seha_leave_dates']],
  [{ leave_type_match: false }, 'seha_leave_type_mismatch', ['seha_leave_type']],
  // A text is no answer.
  [{ dates_match: 'false' }, 'seha_date_and_type_mismatch', []],
])('a report with %o: %s', (matches, title, marked) => {
  const request = parseSehaShowRequest({
    ...SICK,
    seha_verification_details: {
      certificate_id: 123,
      leave_type: 'Sick',
      leave_dates: { from: '2026-03-01', to: '2026-03-02' },
      leave_duration: '0',
      ...matches,
    },
  });
  if (!request) throw new Error('Seha checks it');
  const { banner, rows } = getSehaViewModel(request, CITIZEN, t);
  expect(banner.title).toBe(title);
  expect(rows.map(({ value }) => value)).toEqual(['123', 'Sick', '01 Mar 2026 - 02 Mar 2026']);
  expect(rows.filter(({ isMismatch }) => isMismatch).map(({ label }) => label)).toEqual(marked);
});
