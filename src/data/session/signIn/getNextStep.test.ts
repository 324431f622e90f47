/*
 * Checks which step `getNextStep` chooses for a refused sign-in, with one table row for each
 * combination of failure and login.
 */
import { expect, test } from 'vitest';
import { ApiFailure } from '@/core/http/ApiFailure';
import { getNextStep } from './getNextStep';

const refuse = (status: number, policies?: object) =>
  new ApiFailure({ url: '/sessions', method: 'POST', status, body: { error: 'No', policies } });

// Rows with the same status differ in one input, which shows what decides. With 403, the phone
// number skips `changePassword`, and without policies no later rule applies, so the result is
// undefined.
test.each([
  ['a challenge', refuse(409, { is_google_captcha_enabled: true }), 'a@b.co', 'challenge'],
  ['a conflict without a challenge', refuse(409), 'a@b.co', undefined],
  ['a password to change', refuse(403), 'a@b.co', 'changePassword'],
  ['a password to change, with a phone number as login', refuse(403), '0551234567', undefined],
  ['no attempts left', refuse(400, { attempts: 0 }), 'a@b.co', 'forgotPassword'],
  ['attempts left', refuse(400, { attempts: 2 }), 'a@b.co', undefined],
  ['no response', new Error('offline'), 'a@b.co', undefined],
])('the next step after %s', (_, failure, login, step) => {
  expect(getNextStep(failure, login)).toBe(step);
});
