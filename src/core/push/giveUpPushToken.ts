import { push } from '@/platform/push';
import { shareWhileRunning } from '@/utils/shareWhileRunning';
import { jLogger } from '../logging/jLogger';
import { getStorage } from '../storage/getStorage';
import { PersistStorageKeysEnum as Keys } from '../storage/storageKeys';

/** It needs a connection; until it has been done, it is noted on the device. */
const giveUp = shareWhileRunning(async (): Promise<void> => {
  const { persist } = getStorage();
  persist.set(Keys.HAS_FOREIGN_PUSH_TOKEN, true);
  await push.giveUpToken();
  persist.remove(Keys.HAS_FOREIGN_PUSH_TOKEN);
});

/**
 * For who leaves without the service learning of it: it would go on sending their messages to this device,
 * also to whoever signs in next. With its token given up they reach nobody. Nobody waits for it.
 */
export function giveUpPushToken(): void {
  giveUp().catch((failure) => jLogger.warn(failure));
}

/** Nobody is registered under a token that may still get the messages of somebody else. */
export async function dropForeignPushToken(): Promise<void> {
  if (getStorage().persist.getBoolean(Keys.HAS_FOREIGN_PUSH_TOKEN)) await giveUp();
}
