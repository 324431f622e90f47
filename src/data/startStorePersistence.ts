import { getStorage } from '@/core/storage/getStorage';
import type { AuthUserState } from './session/AuthUserState';
import { restoreSession, SIGNED_OUT } from './session/authUserReducer';
import { store } from './store';

const ITEM = 'persist:root';

type Saved = { authUser?: Partial<AuthUserState> };

/** A half-finished sign-in begins anew after a restart, and its token is nothing to keep in plain text. */
const toSaved = (session: AuthUserState): Saved => ({
  authUser: {
    ...session,
    fetching: false,
    two_factor_required: undefined,
    password_reset_token: undefined,
  },
});

/** Restores the saved session and saves every later change; nothing else of the store is kept. */
export async function startStorePersistence(): Promise<void> {
  const storage = getStorage();
  const saved = storage.getJSON<Saved>(storage.storePersist, ITEM)?.authUser;
  if (saved) store.dispatch(restoreSession({ ...SIGNED_OUT, ...saved, fetching: false }));

  let last = store.getState().authUser;
  store.subscribe(() => {
    const { authUser } = store.getState();
    if (authUser === last) return;
    last = authUser;
    storage.setJSON(storage.storePersist, ITEM, toSaved(authUser));
  });
}
