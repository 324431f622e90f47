import { t } from '@/i18n/i18n';

/** The body of a refused request, as far as the client reads it. */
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
  /** Where the answer came from, after all redirections. */
  endpoint?: string;
  status?: number;
  body?: unknown;
  isTimeout?: boolean;
  /** There was no connection: nothing has left the device. */
  isUnsent?: boolean;
  /** The answer came from something on the way, not from the service. */
  isForeign?: boolean;
  /** How long the service wants to be left alone, in milliseconds. */
  pause?: number;
  cause?: unknown;
};

/** The error of a refusal for the whole device: a code, which the client explains itself. */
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

/** Services also refuse in plain words. Longer texts and those with markup are a proxy's page. */
const isPlainRefusal = ({ status = 0, body }: Details): boolean =>
  status >= 400 && status < 500 && status !== 429 && /^[^<{]{1,200}$/.test(String(body));

function getText(details: Details): string {
  const { isTimeout, isUnsent, isForeign, status, body } = details;
  if (isTimeout) return t('timeout_error');
  if (isUnsent) return t('system_error.no_connection');
  const text = isForeign && !isPlainRefusal(details) ? '' : textOf(body);
  return text || (status === 429 ? t('timeout_error') : '');
}

/** Whether a person still has to be told. Whoever asks tells them. */
export function takeUnsaid(failure: unknown): boolean {
  if (!(failure instanceof ApiFailure)) return true;
  const { isSaid } = failure;
  failure.isSaid = true;
  return !isSaid;
}

/**
 * Every way in which a request fails. `message` is the text to show: the service's own, or empty
 * when there is none, so that the caller's fallback applies. It carries nothing of what was sent
 * but the address, because failures end up in logs and reports.
 */
export class ApiFailure extends Error {
  override readonly name = 'ApiFailure';
  /** Absent when no answer came. */
  readonly status?: number;
  readonly body?: unknown;
  readonly isTimeout: boolean;
  readonly isUnsent: boolean;
  readonly isForeign: boolean;
  readonly pause?: number;
  readonly url: string;
  readonly endpoint?: string;
  readonly method: string;
  /** The person has been told; nobody need do it again. */
  isSaid = false;
  /** The key of the write that failed, by which another try takes its message away. */
  write?: string;
  /** No answer told, but what was read afterwards: the service hasn't done it. */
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

  /** The body's fields, none when it is empty or a text. */
  get fields(): ApiErrorBody {
    return typeof this.body === 'object' && this.body !== null ? this.body : {};
  }

  /** The service has not said a word: not that it refuses, nor that it has done it. */
  get isUnanswered(): boolean {
    const { status = 0, isUnsent, isUndone, isForeign } = this;
    if (isUnsent || isUndone) return false;
    return status === 0 || (isForeign && (status < 300 || status >= 500));
  }

  /** Nobody knows whether the service has done what was asked: it may have failed halfway. */
  get isUnsure(): boolean {
    return this.isUnanswered || (this.status ?? 0) >= 500;
  }
}

/** Of a write: it may have been done all the same. */
export const isUnsure = (failure: unknown): boolean =>
  failure instanceof ApiFailure && failure.isUnsure;
