import { api } from '@/core/http/api';
import { jLogger } from '@/core/logging/jLogger';
import { queryClient } from '@/core/query/queryClient';
import { forgetPerson } from '@/core/session/forgetPerson';
import { getStorage } from '@/core/storage/getStorage';
import { removeLegacyUserData } from '@/core/storage/migrateFromLegacyStore';
import { createAppThunk } from '@/core/store/createAppThunk';
import { t } from '@/i18n/i18n';
import { alerts } from '@/platform/alerts';

let isRunning = false;

/** Until it is over, refusals of the session that ends are nothing to speak of. */
export const isLoggingOut = () => isRunning;

async function leaveDevice(deleteSession: boolean): Promise<true> {
  const storage = getStorage();
  if (deleteSession && storage.accessToken) {
    await api.request({ url: '/sessions', method: 'DELETE' }).catch((failure) => {
      jLogger.debugError(failure, 'Failed to delete the session on logout');
    });
  }
  // Without a token nobody was signed in: the legacy store may hold a session still to be migrated.
  if (deleteSession || storage.accessToken) await removeLegacyUserData();
  storage.clearTokens();
  storage.clearGeneral();
  storage.drafts.clearAll();
  queryClient.clear();
  await forgetPerson();
  if (deleteSession) alerts.alert(t('logout_successfully'));
  return true;
}

/**
 * Ends the session on this device, and at the service unless it has ended there already. The
 * store's slices start anew when this is fulfilled. Screens call `signOut`, which does more.
 */
export const logOut = createAppThunk(
  'authUser/logOut',
  async ({ deleteSession = true }: { deleteSession?: boolean } | undefined = {}) => {
    isRunning = true;
    return leaveDevice(deleteSession).finally(() => {
      isRunning = false;
    });
  },
);
