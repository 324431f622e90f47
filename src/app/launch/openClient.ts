import { syncAppIcon } from '@/core/company/syncAppIcon';
import { jLogger } from '@/core/logging/jLogger';
import { getStorage } from '@/core/storage/getStorage';
import { getUser } from '@/data/session/getUser';
import { store } from '@/data/store';
import { appState } from '@/platform/appState';
import { passStartUpGates } from '../splash/passStartUpGates';
import { dedupedRunAppBootstrap } from './bootstrap';
import { loadLaunchSession } from './loadLaunchSession';

function waitForForeground(): Promise<void> {
  return new Promise((resolve) => {
    const stop = appState.subscribe((status) => {
      if (status !== 'active') return;
      stop();
      resolve();
    });
  });
}

/** The device may refuse its storage for a while; nothing works without it, so each return tries anew. */
async function bootstrap(): Promise<void> {
  for (;;) {
    try {
      return await dedupedRunAppBootstrap();
    } catch (error) {
      jLogger.error(error, 'App bootstrap failed');
      await waitForForeground();
    }
  }
}

async function loadSession(): Promise<boolean> {
  await bootstrap();
  try {
    return await loadLaunchSession();
  } catch (error) {
    jLogger.error(error, 'Loading the session on launch failed');
    return false;
  }
}

/** Ends when the client can show its first screen. */
export async function openClient() {
  const [isEmployeeMissing] = await Promise.all([loadSession(), passStartUpGates()]);
  void syncAppIcon(getStorage().slug);
  if (isEmployeeMissing && getStorage().accessToken) void store.dispatch(getUser({}));
}
