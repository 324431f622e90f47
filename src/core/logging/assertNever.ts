import { jLogger } from './jLogger';

/**
 * For the default branch of a `switch` over all members of a union type. The service may send a
 * newer value, so this reports it instead of throwing, and the caller continues with a default.
 */
export function assertNever(value: never): void {
  jLogger.error(new Error(`Unexpected object: ${JSON.stringify(value)}`, { cause: value }));
}

/** Like `assertNever`, but without a report, where newer values are expected. */
export function silentAssertNever(_value: never): void {}
