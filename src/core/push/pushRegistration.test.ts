/*
 * Checks push registration where it overlaps with a sign-out: a late registration must not
 * subscribe the device for somebody who has left, and a token that may still get their messages
 * must be deleted before the next person registers. Platform calls and `fetch` are replaced, so
 * the tests decide when a token arrives or a deletion fails.
 */
import { expect, test, vi } from 'vitest';
import { push } from '@/platform/push';
import { forgetPerson } from '../session/forgetPerson';
import { getStorage } from '../storage/getStorage';
import { dedupedInitializeMigratedStorage } from '../storage/migratedStorage';
import { giveUpPushToken } from './giveUpPushToken';
import { registerFirebasePush, registerHuaweiPush } from './pushRegistration';

test.each([
  ['fcm', registerFirebasePush],
  ['hms', registerHuaweiPush],
] as const)(
  'a registration at %s that ends after the sign-out subscribes to no topics',
  async (service, register) => {
    await dedupedInitializeMigratedStorage();
    vi.stubGlobal('fetch', async () => new Response('{}'));
    const subscribe = vi.spyOn(push, 'subscribeToTopic').mockResolvedValue();
    const token = Promise.withResolvers<string>();
    // The first request for a token stays pending until the test resolves it; later ones are
    // answered at once.
    vi.spyOn(push, 'getToken').mockReturnValueOnce(token.promise).mockResolvedValue('device');

    const late = register({ id: 42 });
    // The person is forgotten while the registration still waits for its token.
    await forgetPerson();
    token.resolve('device');
    await late;
    expect(subscribe).not.toHaveBeenCalled();

    // Shows that the sign-out stops only the late registration, not the next one.
    await register({ id: 43 });
    expect(getStorage().getSubscribedPushTopics(service)).toContain('kelvo_43_employee');
    expect(subscribe).toHaveBeenCalledWith(service, 'kelvo_43_employee');
  },
);

test('a token that may get the messages of who has left is given up before the next person has one', async () => {
  const sent: string[] = [];
  vi.stubGlobal('fetch', async (_: string, { body }: RequestInit) => {
    sent.push(String(body));
    return new Response('{}');
  });
  vi.spyOn(push, 'subscribeToTopic').mockResolvedValue();
  let token = 'former';
  vi.spyOn(push, 'getToken').mockImplementation(async () => token);
  const offline = new Error('No connection');
  // Two deletions fail: the one at sign-out and the one that the first registration repeats. The
  // third succeeds and changes the token.
  vi.spyOn(push, 'giveUpToken')
    .mockRejectedValueOnce(offline)
    .mockRejectedValueOnce(offline)
    .mockImplementation(async () => {
      token = 'next';
    });

  giveUpPushToken();
  // `giveUpPushToken` returns at once, so this lets its attempt fail before the registration makes
  // its own.
  await new Promise((resolve) => setTimeout(resolve));
  await registerFirebasePush({ id: 43 });
  expect(sent).toEqual([]);
  await registerFirebasePush({ id: 43 });
  expect(sent).toEqual([expect.stringContaining('"token":"next"')]);
  expect(push.giveUpToken).toHaveBeenCalledTimes(3);
  // The successful deletion has removed the flag, so the count stays at 3.
  await registerFirebasePush({ id: 43 });
  expect(push.giveUpToken).toHaveBeenCalledTimes(3);
});
