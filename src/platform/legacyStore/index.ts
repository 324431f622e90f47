/*
 * Reads and empties AsyncStorage, whose module is imported only when a method is called.
 */
import type { LegacyStore } from './contract';

const open = async () => (await import('@react-native-async-storage/async-storage')).default;

export const legacyStore: LegacyStore = {
  getKeys: async () => (await open()).getAllKeys(),
  // The copy gives the library a mutable array, which the readonly parameter isn't.
  getMany: async (keys) => (await open()).multiGet([...keys]),
  removeMany: async (keys) => (await open()).multiRemove([...keys]),
};
