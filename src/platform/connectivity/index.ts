/*
 * Passes each call straight to NetInfo, whose `addEventListener` returns the function that
 * unsubscribes.
 */
import NetInfo from '@react-native-community/netinfo';
import type { Connectivity } from './contract';

export const connectivity: Connectivity = {
  fetch: () => NetInfo.fetch(),
  refresh: () => NetInfo.refresh(),
  subscribe: (listener) => NetInfo.addEventListener(listener),
};
