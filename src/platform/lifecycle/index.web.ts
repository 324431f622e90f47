import { openAddress } from '../shared/openAddress.web';
import { onBackPress } from './backPresses.web';
import type { Lifecycle } from './contract';

export const lifecycle: Lifecycle = {
  // A page may not close its own tab and has no store that asks for a review.
  exit: () => undefined,
  hideBootSplash: async () => {
    // Drawn by public/index.html.
    const splash = document.getElementById('splash');
    if (!splash) return;
    // Presses reach the screen below while it fades out.
    splash.style.pointerEvents = 'none';
    // Short: what it uncovers is complete.
    await splash.animate({ opacity: [1, 0] }, 50).finished;
    splash.remove();
  },
  requestStoreReview: async () => false,
  openStorePage: async (address) => {
    openAddress(address);
  },
  onBackPress,
};
