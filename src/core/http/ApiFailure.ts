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
  cause?: unknown;
};

/** The error of a refusal for the whole device: a code, which the client explains itself. */
export const DEVICE_BLOCK = 'device_binding_restriction';

const isForPeople = (value: unknown): value is string =>
  typeof value === 'string' && value !== '' && value !== DEVICE_BLOCK;

function textOf(body: unknown): string {
  // A proxy's error page is no text for people.
  if (typeof body === 'string') return body.trimStart().startsWith('<') ? '' : body;
  if (typeof body !== 'object' || body === null) return '';
  const { error, errors, message } = body as ApiErrorBody;
  const texts = [error, typeof error === 'object' ? error?.message : '', errors?.message, message];
  return texts.find(isForPeople) ?? '';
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
  readonly url: string;
  readonly endpoint?: string;
  readonly method: string;
  /** The person has been told; nobody need do it again. */
  isSaid = false;

  constructor({ url, endpoint, method, status, body, isTimeout = false, cause }: Details) {
    super(isTimeout ? t('timeout_error') : textOf(body), { cause });
    this.url = url;
    this.endpoint = endpoint;
    this.method = method;
    this.status = status;
    this.body = body;
    this.isTimeout = isTimeout;
  }

  /** The body's fields, none when it is empty or a text. */
  get fields(): ApiErrorBody {
    return typeof this.body === 'object' && this.body !== null ? this.body : {};
  }
}
