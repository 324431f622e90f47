import { reloadAppAsync } from 'expo';
import { I18nManager } from 'react-native';
import { rememberLaunchLink } from '../shared/launchLink';
import type { LayoutDirection } from './contract';

export const direction: LayoutDirection = {
  isRTL: I18nManager.isRTL,
  setRTL: (isRTL) => {
    // `allowRTL` alone would follow the system's language, so the direction is forced as well.
    I18nManager.allowRTL(isRTL);
    I18nManager.forceRTL(isRTL);
  },
  restart: () => {
    rememberLaunchLink();
    void reloadAppAsync('direction');
  },
};
