import { expect, test, vi } from 'vitest';
import { ApiFailure } from '../http/ApiFailure';
import { jLogger } from './jLogger';

const refusal = new ApiFailure({
  url: '/leaves?slug=acme',
  method: 'GET',
  status: 500,
  body: { error: 'Down' },
});
/** As a production build writes it. */
const answer = { status: 500, url: '/leaves', method: 'GET' };

test.each([
  ['a refused call', refusal, answer],
  ['what a refused call caused', new Error('No leaves', { cause: refusal }), answer],
  ['a call without an answer', new ApiFailure({ url: '/leaves', method: 'GET' }), {}],
  ['an unexplained failure', new Error('No leaves'), 'No cause provided'],
])('after %s stands its cause', (_, failure, cause) => {
  const write = vi.spyOn(console, 'error').mockImplementation(() => {});
  jLogger.debugError(failure, 'Loading failed');
  expect(write.mock.lastCall?.slice(1, 2)).toEqual(['Loading failed']);
  expect(write.mock.lastCall?.[3]).toEqual(cause);
});
