/*
 * Runs a leave request through the parser, the view model and the beneficiary, and checks what
 * comes out at the end. `begin` chains these steps for the identity tests, with a settled look-up
 * that each case overrides in part. The later tests leave the beneficiary aside and check the
 * banner, the rows and the ids for a submit.
 */
import { expect, test } from 'vitest';
import type { SehaLeaveRequest } from '@/data/requests/seha/SehaLeaveRequest';
import { parseSehaShowRequest } from '@/data/requests/seha/sehaRequestParsers';
import { getSehaBeneficiary, type SehaIdentityLookup } from './getSehaBeneficiary';
import { buildSehaSubmitIds, getSehaViewModel } from './sehaViewModelBuilders';

const RESIDENT = '2012345678';
const VISITOR = '4012345678';
const COMPLAINT = 'The iqama is invalid.';
const REQUEST: SehaLeaveRequest = {
  leave_type: 'sick',
  seha_verification_status: 'not_found',
  employee: { identification_info: { document_number: RESIDENT, document_type: 'iqama' } },
};
const complained = { ...REQUEST, seha_beneficiary_id_error: COMPLAINT };
/**
 * A finished look-up without data. A case that adds only `data` therefore counts as a success.
 */
const IDLE = { isLoading: false, isRefetching: false, isFetched: true, isError: false };

const begin = (leave: SehaLeaveRequest, lookup: Partial<SehaIdentityLookup>) => {
  const request = parseSehaShowRequest(leave);
  return getSehaBeneficiary(request, getSehaViewModel(request)?.footer, { ...IDLE, ...lookup });
};

test.each([
  ['stays until the identity is looked up', { isLoading: true, isFetched: false }, COMPLAINT],
  [
    'ends with a new number',
    { data: { documentNumber: VISITOR, documentType: 'border' } },
    undefined,
  ],
  [
    'stays when the new number is no better',
    { data: { documentNumber: VISITOR, documentType: 'iqama' } },
    COMPLAINT,
  ],
  [
    'stays when the last look-up failed',
    { isError: true, data: { documentNumber: VISITOR, documentType: 'border' } },
    COMPLAINT,
  ],
])('an error message of Seha about the ID number %s', (_, lookup, complaint) => {
  // A new number alone isn't enough: 4012345678 ends the complaint as a `border` document, but not
  // as an `iqama`.
  expect(begin(complained, lookup).complaint).toBe(complaint);
});

test('the number in the request is shown until the query for the current one has failed', () => {
  const failure = new Error('offline');
  expect(begin(REQUEST, { isLoading: true, isFetched: false })).toMatchObject({
    number: RESIDENT,
    issue: null,
    submitIssue: 'missing',
  });
  const failed = begin(REQUEST, { isError: true, error: failure });
  expect(failed).toMatchObject({ issue: null, submitIssue: 'missing', failure });
  // The request still holds a number here, but it is withheld once the look-up has failed.
  expect(failed.number).toBeUndefined();
  expect(begin(REQUEST, { data: { documentNumber: null } })).toMatchObject({ issue: 'missing' });
});

test.each([
  [{ dates_match: false, leave_type_match: true }, 'Date mismatch', ['seha_leave_dates']],
  [{ leave_type_match: false }, 'Leave type mismatch', ['seha_leave_type']],
  // A text counts as a missing value.
  [{ dates_match: 'false' }, 'Leave type and date mismatch', []],
])('a report with %o: %s', (matches, title, marked) => {
  // Upper case and the trailing space of the status don't keep it from reaching the mismatch
  // builder.
  const request = parseSehaShowRequest({
    leave_type: 'sick',
    seha_verification_status: 'DATE_MISMATCH ',
    seha_verification_details: {
      certificate_id: 123,
      leave_type: 'Sick',
      leave_dates: { from: '2026-03-01', to: '2026-03-02' },
      leave_duration: '0',
      ...matches,
    },
  });
  const { banner, detailRows, footer } = getSehaViewModel(request) ?? {};
  expect(banner?.title).toBe(title);
  expect(footer).toBeUndefined();
  // The duration of '0' and the absent facility name give no row, so three of five remain.
  expect(detailRows?.map(({ value }) => value)).toEqual([
    '123',
    'Sick',
    '01 Mar 2026 - 02 Mar 2026',
  ]);
  // Only a literal false marks a row.
  expect(detailRows?.filter((row) => row.showWarningIcon).map(({ key }) => key)).toEqual(marked);
});

test('invalid ids of employee and leave are left out', () => {
  // The text '17' becomes a number, while 0 isn't positive and loses its key.
  expect(buildSehaSubmitIds({ id: '17', employee: { id: 0 } })).toEqual({ leaveRequestId: 17 });
});
