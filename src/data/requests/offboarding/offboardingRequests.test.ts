/*
 * Checks which ids are valid, and that an invalid one makes the request functions reject before
 * `fetch` is called.
 */
import { expect, test, vi } from 'vitest';
import {
  createOffboardingRequest,
  fetchOffboardingFormData,
  isValidOffboardingId,
  updateOffboardingRequest,
} from './offboardingRequests';

// 2 ** 53 - 1 is the largest integer that a number holds without ambiguity, so the next one is
// refused. The text '9' is not converted.
test.each([
  [1, true],
  [2 ** 53 - 1, true],
  [2 ** 53, false],
  [0, false],
  [2.5, false],
  ['9', false],
  [null, false],
])('%j is a valid id: %s', (value, isValid) => {
  expect(isValidOffboardingId(value)).toBe(isValid);
});

test('nothing is sent with an invalid id', async () => {
  const fetch = vi.fn();
  vi.stubGlobal('fetch', fetch);
  const body = { offboarding_request: {} };
  // The functions are async, so the error for an invalid id arrives as a rejection.
  await expect(fetchOffboardingFormData(0)).rejects.toThrow(
    'employee_id must be a positive integer',
  );
  await expect(createOffboardingRequest({ employee_id: -1, body })).rejects.toThrow(
    'employee_id must be a positive integer',
  );
  await expect(updateOffboardingRequest({ employee_id: 7, request_id: 1.5, body })).rejects.toThrow(
    'request_id must be a positive integer',
  );
  expect(fetch).not.toHaveBeenCalled();
});
