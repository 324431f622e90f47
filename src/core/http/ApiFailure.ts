import { t } from '@/i18n/i18n';

/** The fields that the client reads from the body of an error response. */
export type ApiErrorBody = {
  error?: string | { message?: string };
  errors?: Record<string, unknown> & { message?: string };
  message?: string;
  required_change_password?: boolean;
  block_type?: string;
  policies?: { is_google_captcha_enabled?: boolean; attempts?: number };
};

type Details = {
  url: string;
  method: string;
  /** Address of the response, after all redirects. */
  endpoint?: string;
  status?: number;
  body?: unknown;
  isTimeout?: boolean;
  /** There was no connection, so the request was never sent. */
  isUnsent?: boolean;
  /** The response came from a proxy or another network, not from the service. */
  isForeign?: boolean;
  /** How long to wait before the next request, in ms (`Retry-After`). */
  pause?: number;
  cause?: unknown;
};

/**
 * The `error` with which the service rejects all requests of a blocked device. It is a code, not a
 * text to show.
 */
export const DEVICE_BLOCK = 'device_binding_restriction';

const isForPeople = (value: unknown): value is string =>
  typeof value === 'string' && value !== '' && value !== DEVICE_BLOCK;

function textOf(body: unknown): string {
  if (typeof body === 'string') return body;
  if (typeof body !== 'object' || body === null) return '';
  const { error, errors, message } = body as ApiErrorBody;
  const texts = [error, typeof error === 'object' ? error?.message : '', errors?.message, message];
  return texts.find(isForPeople) ?? '';
}

/** The service may also send an error as plain text. Longer texts and HTML come from a proxy. */
const isPlainRefusal = ({ status = 0, body }: Details): boolean =>
  status >= 400 && status < 500 && status !== 429 && /^[^<{]{1,200}$/.test(String(body));

function getText(details: Details): string {
  const { isTimeout, isUnsent, isForeign, status, body } = details;
  if (isTimeout) return t('timeout_error');
  if (isUnsent) return t('system_error.no_connection');
  const text = isForeign && !isPlainRefusal(details) ? '' : textOf(body);
  return text || (status === 429 ? t('timeout_error') : '');
}

/** The person has cancelled or left what they had started, so there is nothing to show. */
export class GivenUp extends Error {}

/**
 * Whether the failure still has to be shown to the person. Marks it as shown, so the caller has to
 * show it.
 */
export function takeUnsaid(failure: unknown): boolean {
  if (failure instanceof GivenUp) return false;
  if (!(failure instanceof ApiFailure)) return true;
  const { isSaid } = failure;
  failure.isSaid = true;
  return !isSaid;
}

/**
 * The error of every failed request. `message` is the text to show: that of the service, or empty,
 * so that the caller can use its own. The error contains the address but no other data of the
 * request, because it may be logged and reported.
 */
export class ApiFailure extends Error {
  override readonly name = 'ApiFailure';
  /** Undefined when there was no response. */
  readonly status?: number;
  readonly body?: unknown;
  readonly isTimeout: boolean;
  readonly isUnsent: boolean;
  readonly isForeign: boolean;
  readonly pause?: number;
  readonly url: string;
  readonly endpoint?: string;
  readonly method: string;
  /** The failure has been shown to the person and must not be shown again. */
  isSaid = false;
  /** Key of the write that failed. When it is tried again, the toast about this failure closes. */
  write?: string;
  /**
   * There was no clear response, but a later request has shown that the service didn't do the
   * write.
   */
  isUndone = false;

  constructor(details: Details) {
    super(getText(details), { cause: details.cause });
    this.url = details.url;
    this.endpoint = details.endpoint;
    this.method = details.method;
    this.status = details.status;
    this.body = details.body;
    this.isTimeout = details.isTimeout ?? false;
    this.isUnsent = details.isUnsent ?? false;
    this.isForeign = details.isForeign ?? false;
    this.pause = details.pause;
  }

  /** The fields of the body; empty when the body is a text or missing. */
  get fields(): ApiErrorBody {
    return typeof this.body === 'object' && this.body !== null ? this.body : {};
  }

  /** There was no response from the service, so it is unknown whether it received the request. */
  get isUnanswered(): boolean {
    const { status = 0, isUnsent, isUndone, isForeign } = this;
    if (isUnsent || isUndone) return false;
    return status === 0 || (isForeign && (status < 300 || status >= 500));
  }

  /**
   * It is unknown whether the service has done what was requested: there was no response, or an
   * error 5xx, which may have happened halfway.
   */
  get isUnsure(): boolean {
    return this.isUnanswered || (this.status ?? 0) >= 500;
  }
}

/** Whether a failed write may have been done all the same. */
export const isUnsure = (failure: unknown): boolean =>
  failure instanceof ApiFailure && failure.isUnsure;

/** Whether the service says that there is no such record (any more). */
export const isMissing = (failure: unknown): boolean =>
  failure instanceof ApiFailure && failure.status === 404 && !failure.isForeign;
