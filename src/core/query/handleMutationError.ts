import { ApiFailure } from '../http/ApiFailure';
import { withoutSecretsInAddress } from '../logging/withoutSecrets';
import { rollbar } from '../telemetry/rollbar';

const isWorthReporting = (status = 0) => status === 403 || status >= 500;

/** Reports a write that the service should have taken; the screens say failures themselves. */
export function handleMutationError(failure: unknown): void {
  if (!(failure instanceof ApiFailure) || !isWorthReporting(failure.status)) return;
  const { message, status, method, body } = failure;
  rollbar.error('Raziziru Mutation Error', {
    errorMessage: message || JSON.stringify(body),
    statusCode: status,
    url: withoutSecretsInAddress(failure.url),
    method,
  });
}
