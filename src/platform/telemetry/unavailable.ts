import type { Telemetry } from './contract';

/** Crash reports and replay need their makers' native parts, which this client does not carry. */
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
