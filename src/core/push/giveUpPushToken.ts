import { push } from '@/platform/push';
import { shareWhileRunning } from '@/utils/shareWhileRunning';
import { jLogger } from '../logging/jLogger';
import { getStorage } from '../storage/getStorage';
import { PersistStorageKeysEnum as Keys } from '../storage/storageKeys';

/**
 * Deleting a token needs a connection. Until it has succeeded, a flag on the device says that it is
 * still to be done.
 */
const giveUp = shareWhileRunning(async (): Promise<void> => {
  const { persist } = getStorage();
  persist.set(Keys.HAS_FOREIGN_PUSH_TOKEN, true);
  await push.giveUpToken();
  persist.remove(Keys.HAS_FOREIGN_PUSH_TOKEN);
});

/**
 * Called when somebody is signed out and the service couldn't be told. It would go on sending their
 * messages to the device's token, and the next person would see them, so the token is deleted.
 * Returns at once.
 */
export function giveUpPushToken(): void {
  giveUp().catch((failure) => jLogger.warn(failure));
}

/** Called before the device is registered, which needs a token that nobody else has used. */
export async function dropForeignPushToken(): Promise<void> {
  if (getStorage().persist.getBoolean(Keys.HAS_FOREIGN_PUSH_TOKEN)) await giveUp();
}
