export type TelemetryValues = Record<string, unknown>;

/** Everything that leaves the client for analytics, crash reports, error reports and replay. */
export type Telemetry = {
  analytics: {
    start: (settings: { key: string; address?: string }) => void;
    identify: (id: string) => void;
    track: (event: string, values?: TelemetryValues) => void;
    reset: () => void;
  };
  crashes: {
    log: (text: string) => void;
    setValue: (name: string, value: string) => void;
    setUser: (id: string) => void;
    record: (error: Error) => void;
  };
  errors: {
    start: (settings: { token: string; environment: string }) => void;
    setPerson: (id: string | null) => void;
    send: (
      level: 'log' | 'info' | 'warning' | 'error',
      message: string,
      values?: TelemetryValues,
    ) => void;
  };
  replay: {
    /** Identifier of the running recording, or null. */
    getSessionId: () => Promise<string | null>;
    setScreen: (name: string) => void;
    setUser: (id: string) => void;
  };
};
