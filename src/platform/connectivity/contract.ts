export type ConnectivityState = {
  /** Null while not yet determined. */
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
};

export type Connectivity = {
  fetch: () => Promise<ConnectivityState>;
  /** Makes the system check the connection again before answering. */
  refresh: () => Promise<ConnectivityState>;
  subscribe: (listener: (state: ConnectivityState) => void) => () => void;
};
