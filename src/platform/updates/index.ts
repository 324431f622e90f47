import { wait } from '@/utils/wait';
import { appState } from '../appState';
import { rememberLaunchLink } from '../shared/launchLink';
import type { Updates } from './contract';

const PATIENCE = 1000;

const loadKit = () => import('expo-updates');

async function restart() {
  rememberLaunchLink();
  await (await loadKit()).reloadAsync();
}

export const updates: Updates = {
  sync: async ({ minimumBackgroundSeconds, isInUse }, onStatus) => {
    const kit = await loadKit();
    if (!kit.isEnabled) return onStatus('not available');
    onStatus('checking');
    const { isAvailable, manifest } = await kit.checkForUpdateAsync();
    if (!isAvailable) return onStatus('up to date');
    onStatus('downloading');
    await kit.fetchUpdateAsync();
    onStatus('downloaded');

    const metadata = manifest && 'metadata' in manifest ? manifest.metadata : undefined;
    if ((metadata as { isMandatory?: unknown } | undefined)?.isMandatory) {
      while (isInUse()) await wait(PATIENCE);
      return restart();
    }

    let leftAt: number | undefined;
    appState.subscribe((status) => {
      if (status !== 'active') {
        leftAt ??= Date.now();
        return;
      }
      const isLongAgo = leftAt && Date.now() - leftAt >= minimumBackgroundSeconds * 1000;
      leftAt = undefined;
      // Opening the camera also sends the client to the background, and its photo belongs to an
      // open form.
      if (isLongAgo && !isInUse()) void restart();
    });
  },
  // The package contains all of its code.
  restartIfReplaced: async () => false,
  getLabel: async () => {
    const { isEmbeddedLaunch, updateId } = await loadKit();
    return isEmbeddedLaunch ? null : (updateId?.slice(0, 8) ?? null);
  },
};
