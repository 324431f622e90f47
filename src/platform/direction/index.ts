import { reloadAppAsync } from 'expo';
import { I18nManager } from 'react-native';
import { rememberLaunchLink } from '../shared/launchLink';
import type { LayoutDirection } from './contract';

export const direction: LayoutDirection = {
  isRTL: I18nManager.isRTL,
  setRTL: (isRTL) => {
    // Without a force the system's own language would decide, so both are set.
    I18nManager.allowRTL(isRTL);
    I18nManager.forceRTL(isRTL);
  },
  restart: () => {
    rememberLaunchLink();
    void reloadAppAsync('direction');
  },
};
