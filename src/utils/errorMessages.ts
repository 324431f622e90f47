import { isRecord } from './isRecord';

function messageOf(value: unknown): string | undefined {
  const message = isRecord(value) ? value.message : undefined;
  return typeof message === 'string' && message !== '' ? message : undefined;
}

/** A failed request, whose message is empty if the service sent none. */
const isFailedCall = (error: Error): error is Error & { body: unknown } => 'body' in error;

/** The text to show for any kind of failure, whether it was thrown, rejected or returned. */
export function getErrorMessage(failure: unknown, fallback = ''): string {
  if (failure instanceof Error) {
    return failure.message || (isFailedCall(failure) ? fallback : '');
  }
  if (typeof failure === 'string') return failure;
  if (!isRecord(failure)) return fallback;
  return messageOf(failure.errors) ?? messageOf(failure) ?? fallback;
}

export const getThrownErrorMessage = getErrorMessage;

/** `failure` is the body of an error response, or a failed request with that `body`. */
export function getApiErrorMessage(failure: unknown, fallback: string): string {
  const body = failure instanceof Error && isFailedCall(failure) ? failure.body : failure;
  const error = isRecord(body) ? body.error : undefined;
  if (typeof error === 'string') return error;
  if (isRecord(error) && typeof error.message === 'string') return error.message;
  return fallback;
}

export function getRejectedThunkMessage(action: unknown, fallback: string): string {
  if (!isRecord(action)) return fallback;
  return messageOf(action.payload) ?? messageOf(action.error) ?? fallback;
}

export function toToastMessage(message: string | null | undefined, fallback = ''): string {
  return message ?? fallback;
}
