import { getStorage } from '@/core/storage/getStorage';
import type { AuthUserState } from './session/AuthUserState';
import { restoreSession, SIGNED_OUT } from './session/authUserReducer';
import { store } from './store';

const ITEM = 'persist:root';

type Saved = { authUser?: AuthUserState };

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
    storage.setJSON(storage.storePersist, ITEM, { authUser: { ...authUser, fetching: false } });
  });
}
