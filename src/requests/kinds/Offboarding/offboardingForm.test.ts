/*
 * Checks the validation, the request body and the matching of options in the offboarding form,
 * without rendering anything. The cases vary two base requests, one for the user and one for
 * somebody else.
 */
import { expect, test } from 'vitest';
import { findOption, offboardingForm } from './offboardingForm';

const picked = [{ uri: '', fileName: '', type: '', base64: 'data:,x' }];
/**
 * Communication falls a day after the last working day here, yet the request passes, because that
 * order is checked only in requests for somebody else.
 */
const own = {
  ...offboardingForm.empty,
  type: 'retirement',
  details: ' At last ',
  lastDay: '2026-03-31',
  communicationDay: '2026-04-01',
  reason: '',
  kept: null,
  picked,
};
/**
 * One day before the last working day is accepted; the case below that moves it to 2026-03-31, the
 * same day, is rejected.
 */
const other = { ...own, isForOther: true, communicationDay: '2026-03-30' };

test.each([
  [own, undefined],
  [{ ...own, type: '' }, undefined],
  [{ ...own, type: '', isTypeRequired: true }, 'kindlySelectTerminationType'],
  [{ ...own, details: ' ' }, 'kindlyEnterTerminationDetails'],
  [{ ...own, lastDay: '' }, 'kindlySelectLastWorkingDate'],
  [other, undefined],
  [{ ...other, communicationDay: '' }, 'kindlySelectCommunicationDate'],
  [{ ...other, communicationDay: '2026-03-31' }, 'communicationDateMustBeBeforeLastWorkingDay'],
  [{ ...other, communicationDay: '', isUnspoken: true }, undefined],
])('%j is kept back: %s', (values, fault) => {
  expect(offboardingForm.findFault?.(values)).toBe(fault);
});

test('the fields for employers are sent only in a request for somebody else', () => {
  const shared = {
    last_working_day: '2026-03-31',
    initiator: 'employee',
    termination_details: 'At last',
    termination_type: 'retirement',
  };
  // `toEqual` ignores keys whose value is undefined, so `getBody` may keep such keys in the
  // object.
  expect(offboardingForm.getBody(own, [])).toEqual({ offboarding_request: shared });
  expect(offboardingForm.getBody(other, [])).toEqual({
    offboarding_request: {
      ...shared,
      regrettable_departure: false,
      eligible_for_rehire: false,
      communication_date: '2026-03-30',
    },
  });
});

test('a type that the company has removed is dropped, unless it has no types at all', () => {
  const options = [{ key: 'end', label: 'End of contract' }];
  expect(findOption(options, 'End of contract')?.key).toBe('end');
  expect(findOption(options, 'dismissal')).toBeUndefined();
  expect(findOption([], 'dismissal')?.key).toBe('dismissal');
});
