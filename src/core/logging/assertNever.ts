import { jLogger } from './jLogger';

/**
 * Stands in the default branch of a choice over a closed set: the service may send a newer value,
 * so the caller goes on with its own default.
 */
export function assertNever(value: never): void {
  jLogger.error(new Error(`Unexpected object: ${JSON.stringify(value)}`, { cause: value }));
}

/** The same, where a newer value is expected and not worth a report. */
export function silentAssertNever(_value: never): void {}
