import { browserStorage } from '../shared/browserStorage.web';
import type { LauncherIcon } from './contract';

const ICON = 'launcher-icon';

/** A browser has no launcher icon, so the chosen name is only stored. */
export const launcherIcon: LauncherIcon = {
  getActive: async () => browserStorage.getItem(ICON) ?? 'Default',
  change: async (name) => browserStorage.setItem(ICON, name),
};
