import { openAddress } from '../shared/openAddress.web';
import { onBackPress } from './backPresses.web';
import type { Lifecycle } from './contract';

export const lifecycle: Lifecycle = {
  // A page can't close its own tab.
  exit: () => undefined,
  hideBootSplash: async () => {
    // Drawn by public/index.html.
    const splash = document.getElementById('splash');
    if (!splash) return;
    // Presses reach the screen below while it fades out.
    splash.style.pointerEvents = 'none';
    // Short, because the screen behind the splash is already complete.
    await splash.animate({ opacity: [1, 0] }, 50).finished;
    splash.remove();
  },
  requestStoreReview: async () => false,
  openStorePage: async (address) => {
    openAddress(address);
  },
  onBackPress,
};
