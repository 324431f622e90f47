export type TelemetryValues = Record<string, unknown>;

export type ErrorReport = {
  level: 'debug' | 'info' | 'warning' | 'error' | 'critical';
  message: string;
  stack?: string;
  values?: TelemetryValues;
};

/**
 * Everything that the client sends to analytics, crash reports, error reports and session replay.
 */
export type Telemetry = {
  analytics: {
    start: (settings: { key: string; address?: string }) => void;
    identify: (id: string) => void;
    /** Fails when the event could not be sent. */
    track: (event: string, values?: TelemetryValues) => Promise<void>;
    reset: () => void;
  };
  errors: {
    start: (settings: { token: string; environment: string; version: string }) => void;
    setPerson: (id: string | null) => void;
    send: (report: ErrorReport) => Promise<void>;
    /** Reports uncaught errors and unhandled promise rejections. */
    onUncaught: (listener: (failure: unknown) => void) => () => void;
  };
  crashes: {
    log: (text: string) => void;
    setValue: (name: string, value: string) => void;
    setUser: (id: string) => void;
    record: (error: Error) => void;
  };
  /** Session replay: the recording of how the client is used. */
  replay: {
    /** Identifier of the running recording, or null. */
    getSessionId: () => Promise<string | null>;
    event: (name: string, payload?: string) => void;
    setValue: (name: string, value: string) => void;
    setUser: (id: string) => void;
  };
};
