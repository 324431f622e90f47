import { hooks } from '../testHooks/hooks.web';
import type { Connectivity, ConnectivityState } from './contract';

function read(): ConnectivityState {
  const isOnline = hooks?.report.isOnline ?? navigator.onLine;
  return { isConnected: isOnline, isInternetReachable: isOnline };
}

export const connectivity: Connectivity = {
  fetch: async () => read(),
  refresh: async () => read(),
  subscribe: (listener) => {
    let last: boolean | null | undefined;
    const report = () => {
      const state = read();
      if (state.isConnected === last) return;
      last = state.isConnected;
      listener(state);
    };
    const stop = hooks?.onChange.add(report);
    addEventListener('online', report);
    addEventListener('offline', report);
    // Like the phone's service, which reports the state to every new listener.
    queueMicrotask(report);
    return () => {
      stop?.();
      removeEventListener('online', report);
      removeEventListener('offline', report);
    };
  },
};
