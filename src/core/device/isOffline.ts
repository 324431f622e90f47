import type { ConnectivityState } from '@/platform/connectivity/contract';

/** An unknown state counts as online; otherwise each start would begin with the offline cover. */
export const isOffline = ({ isConnected, isInternetReachable }: ConnectivityState): boolean =>
  isConnected === false || isInternetReachable === false;
