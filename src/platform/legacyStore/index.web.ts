import { browserStorage } from '../shared/browserStorage.web';
import type { LegacyStore } from './contract';

/** The keys stood in the browser's storage as they are, beside whatever else lies there. */
export const legacyStore: LegacyStore = {
  getKeys: async () => browserStorage.getKeys(),
  getMany: async (keys) => keys.map((key) => [key, browserStorage.getItem(key)] as const),
  removeMany: async (keys) => keys.forEach(browserStorage.removeItem),
};
