import { IS_PROD_MODE } from '../config/BuildConfig';
import { ApiFailure } from '../http/ApiFailure';
import { withoutSecrets, withoutSecretsInAddress } from './withoutSecrets';
import { type Level, writeAtOnce, writeWhenIdle } from './writeLine';

const NO_CAUSE = 'No cause provided';

const beforeQuery = (address: string) => address.split('?')[0];

function describe(failure: ApiFailure) {
  const { name, message, status, method } = failure;
  const url = withoutSecretsInAddress(failure.url);
  if (IS_PROD_MODE) return { name, message, status, method, url: beforeQuery(url) };
  return { name, message, status, method, url, body: withoutSecrets(failure.body) };
}

/** Removes secrets from a value before it is logged. */
export function redactForProduction(value: unknown): unknown {
  return value instanceof ApiFailure ? describe(value) : withoutSecrets(value);
}

/** The response to a failed request; empty when there was none. */
function describeAnswer(failure: ApiFailure) {
  const { status, method, body } = failure;
  if (status === undefined) return {};
  const url = withoutSecretsInAddress(failure.url);
  if (IS_PROD_MODE) return { status, url: beforeQuery(url), method };
  return { status, data: withoutSecrets(body), url, method };
}

function extractCause(failure: unknown): unknown {
  if (failure instanceof ApiFailure) return describeAnswer(failure);
  const cause = (failure as { cause?: unknown } | null | undefined)?.cause;
  if (cause instanceof ApiFailure) return describeAnswer(cause);
  return cause === undefined ? NO_CAUSE : redactForProduction(cause);
}

type Write = (level: Level, values: unknown[]) => void;

const failureLine =
  (write: Write, level: Level) =>
  (failure: unknown, message?: string, ...values: unknown[]): void =>
    write(level, [
      ...(message ? [message] : []),
      redactForProduction(failure),
      extractCause(failure),
      ...values.map(redactForProduction),
    ]);

/**
 * All output to the console goes through this logger. Pass the error first and the message second.
 */
export const jLogger = {
  debug: (...values: unknown[]) => writeAtOnce('debug', values.map(redactForProduction)),
  info: (...values: unknown[]) => writeWhenIdle('info', values.map(redactForProduction)),
  warn: failureLine(writeWhenIdle, 'warn'),
  error: failureLine(writeWhenIdle, 'error'),
  /** Like `error`, but written immediately instead of when the client is idle. */
  debugError: failureLine(writeAtOnce, 'error'),
};
