import { syncAppIcon } from '@/core/company/syncAppIcon';
import { jLogger } from '@/core/logging/jLogger';
import { getStorage } from '@/core/storage/getStorage';
import { getUser } from '@/data/session/getUser';
import { store } from '@/data/store';
import { preloadFirstScreen } from '@/navigation/firstScreens';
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

/**
 * The device may refuse access to its storage for a while, and the client can't work without it. So
 * this tries again each time the client comes to the foreground.
 */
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
  const { accessToken, slug } = getStorage();
  const firstScreen = preloadFirstScreen({ isSignedIn: !!accessToken, hasCompany: !!slug });
  try {
    const [isEmployeeMissing] = await Promise.all([
      loadLaunchSession({
        dispatch: store.dispatch,
        employee: store.getState().authUser.employee,
      }),
      // If its script can't be loaded now, the screen shows the error itself.
      firstScreen.catch(() => undefined),
    ]);
    return isEmployeeMissing;
  } catch (error) {
    jLogger.error(error, 'Loading the session on launch failed');
    return false;
  }
}

async function openClient(): Promise<void> {
  const session = loadSession();
  const gates = passStartUpGates(session).catch((error) => {
    // Without remote settings the client opens with its defaults.
    jLogger.error(error, 'Failed to initialize remote config');
  });
  const [isEmployeeMissing] = await Promise.all([session, gates]);
  void syncAppIcon(getStorage().slug);
  if (isEmployeeMissing && getStorage().accessToken) void store.dispatch(getUser({}));
}

let opening: Promise<void> | undefined;

/** Called before the first render, so that requests are already running during it. */
export function startOpening(): void {
  opening = openClient();
}

/** Resolves when the client can show its first screen. */
export function waitForOpening(): Promise<void> {
  const run = opening ?? openClient();
  // Cleared, so that leaving the maintenance screen starts everything again.
  opening = undefined;
  return run;
}
