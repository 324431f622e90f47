/*
 * Checks which cause the logger writes for four kinds of failure, read from the spied console
 * call.
 */
import { expect, test, vi } from 'vitest';
import { ApiFailure } from '../http/ApiFailure';
import { jLogger } from './jLogger';

const refusal = new ApiFailure({
  url: '/leaves?slug=acme',
  method: 'GET',
  status: 500,
  body: { error: 'Down' },
});
/** The cause as a production build logs it. */
const answer = { status: 500, url: '/leaves', method: 'GET' };

test.each([
  ['a failed request', refusal, answer],
  ['an error caused by a failed request', new Error('No leaves', { cause: refusal }), answer],
  ['a request without a response', new ApiFailure({ url: '/leaves', method: 'GET' }), {}],
  ['an error without a cause', new Error('No leaves'), 'No cause provided'],
])('the log of %s contains its cause', (_, failure, cause) => {
  const write = vi.spyOn(console, 'error').mockImplementation(() => {});
  jLogger.debugError(failure, 'Loading failed');
  // The arguments are the time prefix, message, failure and cause, so the cause has index 3.
  // `debugError` writes synchronously, so nothing has to be awaited first.
  expect(write.mock.lastCall?.slice(1, 2)).toEqual(['Loading failed']);
  expect(write.mock.lastCall?.[3]).toEqual(cause);
});
