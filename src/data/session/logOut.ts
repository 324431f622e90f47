import { api } from '@/core/http/api';
import { jLogger } from '@/core/logging/jLogger';
import { clearDrafts } from '@/core/session/drafts';
import { getStorage } from '@/core/storage/getStorage';
import { removeLegacyUserData } from '@/core/storage/migrateFromLegacyStore';
import { createAppThunk } from '@/core/store/createAppThunk';
import { t } from '@/i18n/i18n';
import { alerts } from '@/platform/alerts';
import { wait } from '@/utils/wait';

/** How long a service that doesn't answer may hold up somebody who wants to go. */
export const FAREWELL_TIME = 4000;

let isRunning = false;

/** Until it is over, refusals of the session that ends are nothing to speak of. */
export const isLoggingOut = () => isRunning;

async function leaveDevice(deleteSession: boolean, patience: Promise<unknown>): Promise<true> {
  const storage = getStorage();
  if (deleteSession && storage.accessToken) {
    const deletion = api.request({ url: '/sessions', method: 'DELETE' }).catch((failure) => {
      jLogger.debugError(failure, 'Failed to delete the session on logout');
    });
    // It has to take the token along, however little patience is left.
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
  if (deleteSession) alerts.alert(t('logout_successfully'));
  return true;
}

type Leaving = {
  /** Not when the session has ended at the service already: the person may be back in a moment. */
  deleteSession?: boolean;
  /** Once it is over, the service is no longer waited for. */
  patience?: Promise<unknown>;
};

/**
 * Ends the session on this device, and at the service unless it has ended there already. The store's
 * slices start anew when this is fulfilled, and with them all else that is kept of the person. Screens
 * call `signOut`, which does more.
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
