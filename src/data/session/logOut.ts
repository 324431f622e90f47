import { api } from '@/core/http/api';
import { jLogger } from '@/core/logging/jLogger';
import { clearDrafts } from '@/core/session/drafts';
import { getStorage } from '@/core/storage/getStorage';
import { removeLegacyUserData } from '@/core/storage/migrateFromLegacyStore';
import { PersistStorageKeysEnum as Keys } from '@/core/storage/storageKeys';
import { createAppThunk } from '@/core/store/createAppThunk';
import { t } from '@/i18n/i18n';
import { alerts } from '@/platform/alerts';
import { wait } from '@/utils/wait';

/** So many milliseconds signing out waits for a service that doesn't respond. */
export const FAREWELL_TIME = 4000;

let isRunning = false;

/** While this is true, refused requests of the ending session are not reported. */
export const isLoggingOut = () => isRunning;

async function leaveDevice(deleteSession: boolean, patience: Promise<unknown>): Promise<true> {
  const storage = getStorage();
  if (deleteSession && storage.accessToken) {
    const deletion = api
      .request({ url: '/sessions', method: 'DELETE', isFarewell: true })
      .catch((failure) => {
        jLogger.debugError(failure, 'Failed to delete the session on logout');
      });
    // Even when no time is left, the request has to be sent before its token is deleted.
    await Promise.race([deletion, patience.then(() => wait(0))]);
  }
  // Without a token nobody was signed in: the legacy store may hold a session still to be migrated.
  if (deleteSession || storage.accessToken) await removeLegacyUserData();
  if (deleteSession) {
    clearDrafts();
    storage.draftsOwner = undefined;
  }
  storage.clearTokens();
  storage.clearGeneral();
  // Otherwise the assistant would answer the next person in this language, without asking them.
  storage.persist.remove(Keys.KELVO_AI_LANGUAGE);
  if (deleteSession) alerts.alert(t('logout_successfully'));
  return true;
}

type Leaving = {
  /**
   * `false` when the service has already ended the session. Drafts are kept then, because the
   * person may sign in again soon.
   */
  deleteSession?: boolean;
  /** When this promise resolves, signing out no longer waits for the service. */
  patience?: Promise<unknown>;
};

/**
 * Ends the session on this device and, unless it has already ended there, at the service. When this
 * action is fulfilled, the slices of the store are reset and all other data of the person is
 * deleted. Screens call `signOut`, which also unregisters the device from push messages.
 */
export const logOut = createAppThunk(
  'authUser/logOut',
  async ({ deleteSession = true, patience = wait(FAREWELL_TIME) }: Leaving | undefined = {}) => {
    isRunning = true;
    return leaveDevice(deleteSession, patience).finally(() => {
      isRunning = false;
    });
  },
);
