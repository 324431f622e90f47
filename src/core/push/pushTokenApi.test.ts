/*
 * These tests replace `fetch` with a mock whose response is held back, so that a second call or a
 * sign-out can happen while a registration is still running. The number of requests then shows
 * whether the token was recorded as sent.
 */
import { expect, test, vi } from 'vitest';
import { forgetPerson } from '../session/forgetPerson';
import { dedupedInitializeMigratedStorage } from '../storage/migratedStorage';
import { submitFCMTokenToBackend } from './pushTokenApi';

test('a token that is reported again while it is being sent is sent once', async () => {
  const answer = Promise.withResolvers<Response>();
  const send = vi.fn(() => answer.promise);
  vi.stubGlobal('fetch', send);
  (await dedupedInitializeMigratedStorage()).setTokens('token');
  // The second call waits for the first, finds the token stored and returns without a request.
  const both = [submitFCMTokenToBackend('phone'), submitFCMTokenToBackend('phone')];
  answer.resolve(new Response('{}'));
  await Promise.all(both);
  expect(send).toHaveBeenCalledOnce();
  await forgetPerson();
});

test("a late response to the previous user's registration does not count for the next user", async () => {
  const answer = Promise.withResolvers<Response>();
  const send = vi.fn(async () => new Response('{}')).mockReturnValueOnce(answer.promise);
  vi.stubGlobal('fetch', send);
  const storage = await dedupedInitializeMigratedStorage();
  storage.setTokens('former');
  const registration = submitFCMTokenToBackend('device');
  // The request has to be out before the sign-out, or `register` would not be reached for the
  // former user.
  await vi.waitFor(() => expect(send).toHaveBeenCalledOnce());
  await forgetPerson();
  storage.setTokens('next');
  answer.resolve(new Response('{}'));
  await registration;

  // The late response stored nothing, so the first call sends request 2. That one is recorded, and
  // the second call sends none.
  for (const calls of [2, 2]) {
    await submitFCMTokenToBackend('device');
    expect(send).toHaveBeenCalledTimes(calls);
  }
});
