import type { Telemetry } from './contract';

/**
 * Crash reports and session replay need their vendors' native SDKs, which the client doesn't
 * include.
 */
export const unavailable: Pick<Telemetry, 'crashes' | 'replay'> = {
  crashes: {
    log: () => undefined,
    setValue: () => undefined,
    setUser: () => undefined,
    record: () => undefined,
  },
  replay: {
    getSessionId: async () => null,
    event: () => undefined,
    setValue: () => undefined,
    setUser: () => undefined,
  },
};
