import { browserStorage } from '../shared/browserStorage.web';
import type { LegacyStore } from './contract';

/**
 * Earlier releases used keys without a prefix, so this sees everything in the browser's storage.
 */
export const legacyStore: LegacyStore = {
  getKeys: async () => browserStorage.getKeys(),
  getMany: async (keys) => keys.map((key) => [key, browserStorage.getItem(key)] as const),
  removeMany: async (keys) => keys.forEach(browserStorage.removeItem),
};
