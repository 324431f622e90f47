import type { Updates } from './contract';

/** A browser gets the newest code with every load. */
export const updates: Updates = {
  sync: async (_settings, onStatus) => onStatus('up to date'),
  getLabel: async () => null,
};
