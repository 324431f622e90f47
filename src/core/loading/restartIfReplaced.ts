import { updates } from '@/platform/updates';
import { wait } from '@/utils/wait';
import { jLogger } from '../logging/jLogger';
import { queryClient } from '../query/queryClient';
import { keepOpenDrafts } from '../session/drafts';

const PAUSE = 100;

async function prepare() {
  // A restart would cut off their answers.
  while (queryClient.isMutating() > 0) await wait(PAUSE);
  keepOpenDrafts();
}

/**
 * Called when a part of the client can't be loaded. A server deletes the scripts of the old build
 * when it gets a new one, so a page that has stayed open has to restart with the new build.
 * Returns whether it does.
 */
export async function restartIfReplaced(): Promise<boolean> {
  try {
    return await updates.restartIfReplaced(prepare);
  } catch (failure) {
    jLogger.warn(failure, 'The server could not be asked for a new build');
    return false;
  }
}
