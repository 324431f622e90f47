import { getStorage } from '@/core/storage/getStorage';
import type { AuthUserState } from './session/AuthUserState';
import { restoreSession, SIGNED_OUT } from './session/authUserReducer';
import { store } from './store';

const ITEM = 'persist:root';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Earlier releases saved each slice as a JSON string of its own, and null where this release has an
 * empty object.
 */
function readSession(saved: unknown): Partial<AuthUserState> | undefined {
  try {
    const session: unknown = typeof saved === 'string' ? JSON.parse(saved) : saved;
    if (!isRecord(session)) return undefined;
    return Object.fromEntries(Object.entries(session).filter(([, value]) => value !== null));
  } catch {
    return undefined;
  }
}

/**
 * A half-finished sign-in starts over after a restart, and its token must not be stored in plain
 * text.
 */
const toSaved = (session: AuthUserState) => ({
  authUser: {
    ...session,
    fetching: false,
    two_factor_required: undefined,
    password_reset_token: undefined,
  },
});

/** Restores the saved session and saves every later change. The other slices are not persisted. */
export async function startStorePersistence(): Promise<void> {
  const storage = getStorage();
  const item = storage.getJSON<{ authUser?: unknown }>(storage.storePersist, ITEM);
  const saved = readSession(item?.authUser);
  if (saved) store.dispatch(restoreSession({ ...SIGNED_OUT, ...saved, fetching: false }));

  let last = store.getState().authUser;
  store.subscribe(() => {
    const { authUser } = store.getState();
    if (authUser === last) return;
    last = authUser;
    storage.setJSON(storage.storePersist, ITEM, toSaved(authUser));
  });
}
