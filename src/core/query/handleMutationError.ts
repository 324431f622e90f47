/*
 * Sends failed writes to Rollbar if they are an `ApiFailure` with status 403 or at least 500, and
 * drops the rest, such as a 422. Addresses pass through `withoutSecretsInAddress` first.
 */
import { ApiFailure } from '../http/ApiFailure';
import { withoutSecretsInAddress } from '../logging/withoutSecrets';
import { rollbar } from '../telemetry/rollbar';

/**
 * A failure without a status counts as 0 and isn't reported.
 */
const isWorthReporting = (status = 0) => status === 403 || status >= 500;

/**
 * Strings are kept as they are, because `JSON.stringify` would put them in quotes.
 */
const toText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));

/** Reports a failed write that the service should have accepted. The caller shows the failure. */
export function handleMutationError(failure: unknown): void {
  if (!(failure instanceof ApiFailure) || !isWorthReporting(failure.status)) return;
  const { message, status, method, url, endpoint = url, fields, body } = failure;
  // An empty `message` falls through to the body, but an empty `fields.message` is used, since
  // `??` skips just null and undefined.
  rollbar.error('Raziziru Mutation Error', {
    errorMessage: toText(fields.message ?? fields.error ?? (message || body)),
    statusCode: status,
    url: withoutSecretsInAddress(url),
    method,
    endpoint: withoutSecretsInAddress(endpoint),
  });
}
