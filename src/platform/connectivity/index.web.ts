import { hooks } from '../testHooks/hooks.web';
import type { Connectivity, ConnectivityState } from './contract';

/** Undefined in unit tests, which run without a browser. */
const page = globalThis.window;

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
    page?.addEventListener('online', report);
    page?.addEventListener('offline', report);
    // The phone's library also reports the current state to every new listener.
    queueMicrotask(report);
    return () => {
      stop?.();
      page?.removeEventListener('online', report);
      page?.removeEventListener('offline', report);
    };
  },
};
