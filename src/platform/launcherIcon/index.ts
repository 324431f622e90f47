import type { LauncherIcon } from './contract';

/** The package doesn't contain other icons yet, so there is nothing to change to. */
export const launcherIcon: LauncherIcon = {
  getActive: async () => null,
  change: () => Promise.reject(new Error('Changing the launcher icon is not available')),
};
