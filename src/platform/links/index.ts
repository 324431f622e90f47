import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';
import { Linking } from 'react-native';
import { takeLaunchLink } from '../shared/launchLink';
import type { Links } from './contract';

export const links: Links = {
  getInitialLink: async () => (takeLaunchLink() ? null : ((await Linking.getInitialURL()) ?? null)),
  subscribe: (listener) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  open: async (address) => {
    try {
      await Linking.openURL(address);
      return true;
    } catch {
      return false;
    }
  },
  openMailbox: async () => {
    try {
      await startActivityAsync('android.intent.action.MAIN', {
        category: 'android.intent.category.APP_EMAIL',
      });
      return true;
    } catch {
      return false;
    }
  },
  openSettings: () => Linking.openSettings(),
  openLocationSettings: async () => {
    await startActivityAsync(ActivityAction.LOCATION_SOURCE_SETTINGS);
  },
};
