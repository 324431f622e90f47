import { appState } from '../appState';
import type { Updates } from './contract';

export const updates: Updates = {
  sync: async ({ minimumBackgroundSeconds }, onStatus) => {
    const kit = await import('expo-updates');
    if (!kit.isEnabled) return onStatus('not available');
    onStatus('checking');
    const { isAvailable, manifest } = await kit.checkForUpdateAsync();
    if (!isAvailable) return onStatus('up to date');
    onStatus('downloading');
    await kit.fetchUpdateAsync();
    onStatus('downloaded');

    const metadata = manifest && 'metadata' in manifest ? manifest.metadata : undefined;
    if ((metadata as { isMandatory?: unknown } | undefined)?.isMandatory) return kit.reloadAsync();

    // Nobody is thrown out of what they are doing: it restarts after a while in the background.
    let leftAt: number | undefined;
    appState.subscribe((status) => {
      if (status !== 'active') leftAt ??= Date.now();
      else if (leftAt && Date.now() - leftAt >= minimumBackgroundSeconds * 1000) {
        void kit.reloadAsync();
      } else leftAt = undefined;
    });
  },
  getLabel: async () => {
    const { isEmbeddedLaunch, updateId } = await import('expo-updates');
    return isEmbeddedLaunch ? null : (updateId?.slice(0, 8) ?? null);
  },
};
