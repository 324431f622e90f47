import { connectivity } from '@/platform/connectivity';
import { withoutCache } from '@/platform/http';
import { ApiFailure, GivenUp } from './ApiFailure';
import { encodeQuery, type QueryParams } from './encodeQuery';
import { readBody } from './readBody';

export type HttpMethod = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
export type HttpHeaders = Record<string, string | undefined>;

export type HttpRequest = {
  /** A path relative to `baseURL`, or an absolute address. */
  url: string;
  method?: HttpMethod;
  data?: unknown;
  params?: QueryParams;
  headers?: HttpHeaders;
  baseURL?: string;
  /**
   * The client sends the request on its own initiative, so a missing permission (403) isn't shown.
   */
  isUnasked?: boolean;
  /** The request is part of signing out, so a refusal is neither shown nor ends the session. */
  isFarewell?: boolean;
  /**
   * A POST that changes nothing, such as a check. `success: false` in its response is then a
   * result, not an error.
   */
  isQuestion?: boolean;
  /**
   * The service confirms this write with `success: true` or an empty response. Any other response
   * is an error.
   */
  needsSuccess?: boolean;
  /** Ends the request, which then rejects with `GivenUp`. */
  signal?: AbortSignal;
};

export type HttpResponse<Body = unknown> = { data: Body; status: number; headers: Headers };

const REQUEST_TIMEOUT_MS = 30_000;

const ABSOLUTE = /^[a-z][a-z\d+.-]*:\/\//i;

export function buildAddress({ url, baseURL = '', params = {} }: HttpRequest): string {
  const address =
    ABSOLUTE.test(url) || baseURL === ''
      ? url
      : `${baseURL.replace(/\/+$/, '')}/${url.replace(/^\/+/, '')}`;
  const query = encodeQuery(params);
  if (query === '') return address;
  return `${address}${address.includes('?') ? '&' : '?'}${query}`;
}

/**
 * Files are sent inside the body. The time-out is a second longer for each of these units, for slow
 * connections.
 */
const BYTES_A_SECOND = 32 * 1024;

const getTimeout = (body = '') =>
  REQUEST_TIMEOUT_MS + Math.floor(body.length / BYTES_A_SECOND) * 1000;

function buildHeaders({ headers = {} }: HttpRequest): Headers {
  const built = new Headers({ accept: 'application/json', 'content-type': 'application/json' });
  for (const [name, value] of Object.entries(headers)) {
    if (value !== undefined) built.set(name, value);
  }
  return built;
}

/**
 * Reads `Retry-After` in seconds. It may also be a date, which is ignored, because short waits are
 * given in seconds.
 */
function readPause(headers: Headers): number | undefined {
  const seconds = headers.get('retry-after')?.trim();
  return seconds && /^\d+$/.test(seconds) ? Number(seconds) * 1000 : undefined;
}

/** Returns the body of a successful response, and throws for any other. */
async function readAnswer(answer: Response, request: HttpRequest) {
  const { url, method = 'GET', isQuestion, needsSuccess } = request;
  const { ok, status, url: endpoint, redirected, headers } = answer;
  const { value, isEmpty, isForeign } = readBody(await answer.text());
  const facts = { url, endpoint, method, status, isForeign };
  if (!ok) throw new ApiFailure({ ...facts, body: value, pause: readPause(headers) });
  if (isForeign) throw new ApiFailure({ ...facts, cause: 'The answer is no JSON' });
  const { success, data = null } = Object(value) as { success?: unknown; data?: unknown };
  if (method === 'GET') {
    if (isEmpty && value !== null) throw new ApiFailure({ ...facts, cause: 'The answer is empty' });
    if (success !== false || data !== null) return value;
    const refusal = new ApiFailure({ ...facts, body: value });
    if (refusal.message) throw refusal;
    return value;
  }
  // After a redirect, an empty response doesn't come from the service, so the write probably didn't
  // reach it.
  if (isEmpty && redirected) throw new ApiFailure({ ...facts, isForeign: true });
  if (isEmpty) return {};
  const isRefused = needsSuccess ? success !== true : success === false;
  if (isRefused && !isQuestion) throw new ApiFailure({ ...facts, body: value });
  return value;
}

/**
 * Sends a single JSON request, without session, defaults or client-wide error handling. Throws an
 * `ApiFailure` for every response but a 2xx, and for a 2xx that isn't JSON or says `success:
 * false`. The headers of every response are passed to `onAnswer`. For a write with an empty
 * response, the data is `{}`.
 */
export async function send<Body = unknown>(
  request: HttpRequest,
  onAnswer?: (headers: Headers) => void,
): Promise<HttpResponse<Body>> {
  const { url, method = 'GET', data, signal } = request;
  if (method !== 'GET' && (await connectivity.fetch()).isConnected === false) {
    throw new ApiFailure({ url, method, isUnsent: true });
  }
  const body = data === undefined ? undefined : JSON.stringify(data);
  const controller = new AbortController();
  const abort = () => controller.abort();
  const timer = setTimeout(abort, getTimeout(body));
  signal?.addEventListener('abort', abort);
  if (signal?.aborted) abort();
  try {
    const answer = await fetch(buildAddress(request), {
      method,
      headers: buildHeaders(request),
      body,
      // The session is sent in a header. A cookie could only belong to a previous user.
      credentials: 'omit',
      ...withoutCache,
      signal: controller.signal,
    });
    const { status, headers } = answer;
    const read = readAnswer(answer, request).finally(() => onAnswer?.(headers));
    const value = (await read) as Body;
    if (signal?.aborted) throw new GivenUp();
    return { data: value, status, headers };
  } catch (cause) {
    if (signal?.aborted) throw new GivenUp();
    if (cause instanceof ApiFailure) throw cause;
    throw new ApiFailure({ url, method, isTimeout: controller.signal.aborted, cause });
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', abort);
  }
}
