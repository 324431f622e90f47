/*
 * Connects the client to the phone's splash screen, back button and store. Importing it already
 * stops the splash from hiding by itself, so it stays until `hideBootSplash` is called.
 */
import * as SplashScreen from 'expo-splash-screen';
import { BackHandler, Linking } from 'react-native';
import type { Lifecycle } from './contract';

void SplashScreen.preventAutoHideAsync();

export const lifecycle: Lifecycle = {
  exit: () => BackHandler.exitApp(),
  hideBootSplash: () => SplashScreen.hideAsync(),
  openStorePage: async (address) => {
    await Linking.openURL(address);
  },
  requestStoreReview: async () => {
    const StoreReview = await import('expo-store-review');
    if (!(await StoreReview.hasAction())) return false;
    await StoreReview.requestReview();
    // True means that the prompt was requested, not that anybody wrote a review.
    return true;
  },
  onBackPress: (listener) => {
    // React Native asks the newest listener first and stops at the first true.
    const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
    return () => subscription.remove();
  },
};
