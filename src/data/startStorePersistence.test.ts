/*
 * Checks what the store takes over from a saved session and what is written back after a change.
 * Each case fills the storage before it calls `startStorePersistence`, which reads the saved item
 * only once, at its start.
 */
import { expect, test } from 'vitest';
import { dedupedInitializeMigratedStorage } from '@/core/storage/migratedStorage';
import { restoreSession, SIGNED_OUT } from './session/authUserReducer';
import { startStorePersistence } from './startStorePersistence';
import { store } from './store';

test('the session survives a restart, a half-finished sign-in does not', async () => {
  const { storePersist } = await dedupedInitializeMigratedStorage();
  const saved = { authUser: { isLoggedIn: true, employee: { id: 7 }, fetching: true } };
  storePersist.set('persist:root', JSON.stringify(saved));
  await startStorePersistence();
  // The saved record has no `associated_companies`; the empty list comes from `SIGNED_OUT`, which
  // fills the gaps.
  expect(store.getState().authUser).toMatchObject({
    isLoggedIn: true,
    employee: { id: 7 },
    fetching: false,
    associated_companies: [],
  });

  const halfWay = { company: { slug: 'acme' }, password_reset_token: 'secret', fetching: true };
  store.dispatch(restoreSession({ ...SIGNED_OUT, ...halfWay }));
  const { authUser } = JSON.parse(storePersist.getString('persist:root') ?? '');
  // The saved text has no token, because JSON leaves out undefined members, and `fetching` is back
  // to false.
  expect(authUser).toEqual({ ...SIGNED_OUT, company: { slug: 'acme' } });
});

test.each([
  ['a text of its own', JSON.stringify({ isLoggedIn: true, company: null }), true],
  ['no record', 'undefined', false],
  ['a list', [1], false],
])('a session saved by an earlier release as %s is read or ignored', async (_, authUser, isIn) => {
  const { storePersist } = await dedupedInitializeMigratedStorage();
  // The cases share one store, so the session of the previous case must go before an ignored
  // record can be recognized.
  store.dispatch(restoreSession(SIGNED_OUT));
  storePersist.set('persist:root', JSON.stringify({ authUser }));
  await startStorePersistence();
  expect(store.getState().authUser).toEqual({ ...SIGNED_OUT, isLoggedIn: isIn });
});
