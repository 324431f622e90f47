import type { LauncherIcon } from './contract';

/** The icons of other brands are not part of the package yet, so there is nothing to change to. */
export const launcherIcon: LauncherIcon = {
  getActive: async () => null,
  change: () => Promise.reject(new Error('Changing the launcher icon is not available')),
};
