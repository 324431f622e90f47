/*
 * Passes context and errors on to crash reports, the session replay and `rollbar`. Calls to the
 * first two go through `quietly`, mostly one by one, so that a failure in one doesn't keep the
 * other from being called. Loading the module also registers `removeUser` to run when the person
 * leaves.
 */
import { device } from '@/platform/device';
import { telemetry } from '@/platform/telemetry';
import { whenIdle } from '@/utils/whenIdle';
import { withoutSecrets } from '../logging/withoutSecrets';
import { whenPersonLeaves } from '../session/forgetPerson';
import { rollbar } from './rollbar';
import { sanitizeScreenParams } from './sanitizeScreenParams';

const { crashes, replay } = telemetry;

function quietly(act: () => void): void {
  try {
    act();
  } catch {
    // Errors in telemetry must not affect the client.
  }
}

function toError(failure: unknown): Error {
  if (failure instanceof Error) return failure;
  const message = typeof failure === 'string' && failure ? failure : 'Unknown error';
  // A thrown `{ code: 5 }` becomes 'Unknown error', as does an empty string; the original value
  // stays available as `cause`.
  return new Error(message, { cause: failure });
}

function describe({ name, message, stack }: Error, additionalData?: Record<string, unknown>) {
  return JSON.stringify({
    additionalData: withoutSecrets(additionalData),
    error: { name, message, stack },
  });
}

function nameUser(id: string): void {
  quietly(() => crashes.setUser(id));
  quietly(() => replay.setUser(id));
}

/** Adds the user, the opened screens and other context to crash reports. */
export const CrashService = {
  setNavigation: (name: string | undefined, params?: object) => {
    if (!name) return;
    // Undefined when there are no parameters. Otherwise a text such as '{"id":5}', or a
    // placeholder in brackets.
    const tracked = sanitizeScreenParams(params);
    quietly(() => {
      replay.event(`Navigated to ${name}`, tracked ?? '');
      crashes.log(`Navigated to ${name}${tracked ? ` with params: ${tracked}` : ''}`);
    });
  },
  setUser: (id: number | string) => {
    nameUser(String(id));
    rollbar.setPerson(String(id));
  },
  removeUser: () => {
    // Crash reports and the replay go on under the id of the device, while `rollbar` has no person
    // at all.
    nameUser(device.getFacts().uniqueId);
    rollbar.clearPerson();
  },
  tapAction: (name: string) =>
    quietly(() => {
      replay.event(`Tap: ${name}`);
      crashes.log(`Tap: ${name}`);
    }),
  recordError: (failure: unknown, additionalData?: Record<string, unknown>) => {
    const error = toError(failure);
    rollbar.error(error, additionalData);
    // The description is only built when idle, inside `quietly`, because `JSON.stringify` throws
    // on circular data.
    whenIdle(() => quietly(() => replay.event('Error', describe(error, additionalData))));
    quietly(() => crashes.record(error));
  },
  setTag: (tags: Record<string, string>) =>
    quietly(() => {
      for (const [name, value] of Object.entries(tags)) {
        replay.setValue(name, value);
        crashes.setValue(name, value);
      }
    }),
};

whenPersonLeaves(CrashService.removeUser);
