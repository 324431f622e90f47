import { Signal } from '../shared/Signal';
import type { Telemetry } from './contract';
import { post } from './post';

let settings: { token: string; environment: string; version: string } | undefined;
let person: string | null = null;
const uncaught = new Signal<[unknown]>();

type Engine = {
  ErrorUtils?: {
    getGlobalHandler: () => (failure: unknown, isFatal?: boolean) => void;
    setGlobalHandler: (handler: (failure: unknown, isFatal?: boolean) => void) => void;
  };
  HermesInternal?: {
    enablePromiseRejectionTracker?: (options: {
      allRejections: boolean;
      onUnhandled: (id: number, failure: unknown) => void;
    }) => void;
  };
};

let isWatching = false;

function watch() {
  isWatching = true;
  const { ErrorUtils, HermesInternal } = globalThis as unknown as Engine;
  const former = ErrorUtils?.getGlobalHandler();
  ErrorUtils?.setGlobalHandler((failure, isFatal) => {
    uncaught.emit(failure);
    former?.(failure, isFatal);
  });
  HermesInternal?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, failure) => uncaught.emit(failure),
  });
}

/** Sends each report to the service's own HTTP interface. */
export const errors: Telemetry['errors'] = {
  start: (given) => {
    settings = given;
  },
  setPerson: (id) => {
    person = id;
  },
  send: async ({ level, message, stack, values }) => {
    if (!settings?.token) return;
    const { token, environment, version } = settings;
    await post(
      'https://api.rollbar.com/api/1/item/',
      {
        data: {
          environment,
          level,
          platform: 'android',
          language: 'javascript',
          code_version: version,
          timestamp: Math.floor(Date.now() / 1000),
          body: { message: { body: message, stack } },
          custom: values,
          ...(person && { person: { id: person } }),
        },
      },
      { 'X-Rollbar-Access-Token': token },
    );
  },
  onUncaught: (listener) => {
    if (!isWatching) watch();
    return uncaught.add(listener);
  },
};
