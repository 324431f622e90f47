import { hooks } from '../testHooks/hooks.web';
import type { Telemetry } from './contract';
import { unavailable } from './unavailable';

let person: string | null = null;
let errorPerson: string | null = null;

/** Nothing leaves a browser: what would be sent is kept for tests to read. */
export const telemetry: Telemetry = {
  analytics: {
    start: () => undefined,
    identify: (id) => {
      person = id;
    },
    track: async (name, values = {}) => {
      hooks?.record.events.push({ name, person, values });
    },
    reset: () => {
      person = null;
    },
  },
  errors: {
    start: () => undefined,
    setPerson: (id) => {
      errorPerson = id;
    },
    send: async (report) => {
      hooks?.record.errors.push({ ...report, person: errorPerson });
    },
    onUncaught: (listener) => {
      const onError = (event: ErrorEvent) => listener(event.error ?? event.message);
      const onRejection = (event: PromiseRejectionEvent) => listener(event.reason);
      addEventListener('error', onError);
      addEventListener('unhandledrejection', onRejection);
      return () => {
        removeEventListener('error', onError);
        removeEventListener('unhandledrejection', onRejection);
      };
    },
  },
  crashes: {
    ...unavailable.crashes,
    log: (text) => {
      hooks?.record.crashNotes.push(text);
    },
    record: (error) => {
      hooks?.record.crashes.push(String(error));
    },
  },
  replay: unavailable.replay,
};
