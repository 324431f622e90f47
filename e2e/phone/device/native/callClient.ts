import { run } from '../becomePhone.ts';

type CallableModule = Record<string, (...values: unknown[]) => unknown>;

const callables = new Map<string, () => CallableModule>();

/** React Native registers the modules here that native code may call. */
export const registerCallable = (name: string, create: () => CallableModule) =>
  callables.set(name, create);

export function callClient(module: string, method: string, ...values: unknown[]) {
  const create = callables.get(module);
  if (!create) throw new Error(`The client has no ${module}: it ended before it began`);
  create()[method]?.(...values);
}

/** Sends a device event to the client. */
export const emit = (event: string, data?: unknown) =>
  run(() => callClient('RCTDeviceEventEmitter', 'emit', event, data));
