export type RemoteValue = { text: string; source: 'remote' | 'default' };

export type RemoteSettings = {
  setDefaults: (defaults: Record<string, string | number | boolean>) => Promise<void>;
  setFetchSettings: (settings: {
    minimumFetchIntervalMillis: number;
    fetchTimeMillis: number;
  }) => Promise<void>;
  fetchAndActivate: () => Promise<void>;
  getValue: (key: string) => RemoteValue;
  /** Reports the keys that changed at the service while the client runs. */
  onUpdate: (
    onKeys: (updatedKeys: readonly string[]) => void,
    onError: (error: Error) => void,
  ) => () => void;
};
