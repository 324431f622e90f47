import { openAddress } from '../shared/openAddress.web';
import { onBackPress } from './backPresses.web';
import type { Lifecycle } from './contract';

export const lifecycle: Lifecycle = {
  // A page may not close its own tab, has no splash of the system and no store that asks for a review.
  exit: () => undefined,
  hideBootSplash: async () => undefined,
  requestStoreReview: async () => undefined,
  openStorePage: async (address) => {
    openAddress(address);
  },
  onBackPress,
};
