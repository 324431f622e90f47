import { connectivity } from '@/platform/connectivity';
import { withoutCache } from '@/platform/http';
import { ApiFailure } from './ApiFailure';
import { encodeQuery, type QueryParams } from './encodeQuery';
import { readBody } from './readBody';

export type HttpMethod = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
export type HttpHeaders = Record<string, string | undefined>;

export type HttpRequest = {
  /** A path below the base address, or an absolute address. */
  url: string;
  method?: HttpMethod;
  data?: unknown;
  params?: QueryParams;
  headers?: HttpHeaders;
  baseURL?: string;
  /** The client asks by itself: that it isn't permitted is nothing to tell anybody. */
  isUnasked?: boolean;
  /** Asks something and changes nothing: `success` in its answer has a meaning of its own. */
  isQuestion?: boolean;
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

/** Files travel inside the body: a slow line needs a second for each of these. */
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

/** A date is the other form of `Retry-After`; proxies that want a short pause name seconds. */
function readPause(headers: Headers): number | undefined {
  const seconds = headers.get('retry-after')?.trim();
  return seconds && /^\d+$/.test(seconds) ? Number(seconds) * 1000 : undefined;
}

/** The body of an answer that is what was asked for. Anything else is a failure. */
async function readAnswer(answer: Response, { url, method = 'GET', isQuestion }: HttpRequest) {
  const { ok, status, url: endpoint, redirected, headers } = answer;
  const { value, isEmpty, isForeign } = readBody(await answer.text());
  const facts = { url, endpoint, method, status, isForeign };
  if (!ok) throw new ApiFailure({ ...facts, body: value, pause: readPause(headers) });
  if (isForeign) throw new ApiFailure({ ...facts, cause: 'The answer is no JSON' });
  if (method === 'GET') {
    if (isEmpty && value !== null) throw new ApiFailure({ ...facts, cause: 'The answer is empty' });
    return value;
  }
  // A redirected write with an empty answer hasn't reached the service.
  if (isEmpty && redirected) throw new ApiFailure({ ...facts, isForeign: true });
  if (!isQuestion && (value as { success?: unknown } | undefined)?.success === false) {
    throw new ApiFailure({ ...facts, body: value });
  }
  return isEmpty ? {} : value;
}

/**
 * One JSON request as it stands: no session, no defaults, no client-wide handling of its answer.
 * Any answer but a 2xx is an `ApiFailure`, which carries the answer's headers in `onAnswer` only;
 * so is a 2xx that isn't what was asked for, or in which the service says no. A write that was
 * confirmed without a word answers an empty record.
 */
export async function send<Body = unknown>(
  request: HttpRequest,
  onAnswer?: (headers: Headers) => void,
): Promise<HttpResponse<Body>> {
  const { url, method = 'GET', data } = request;
  if (method !== 'GET' && (await connectivity.fetch()).isConnected === false) {
    throw new ApiFailure({ url, method, isUnsent: true });
  }
  const body = data === undefined ? undefined : JSON.stringify(data);
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), getTimeout(body));
  try {
    const answer = await fetch(buildAddress(request), {
      method,
      headers: buildHeaders(request),
      body,
      // The session travels in a header; a cookie could only carry an earlier person's.
      credentials: 'omit',
      ...withoutCache,
      signal: controller.signal,
    });
    const { status, headers } = answer;
    const read = readAnswer(answer, request).finally(() => onAnswer?.(headers));
    return { data: (await read) as Body, status, headers };
  } catch (cause) {
    if (cause instanceof ApiFailure) throw cause;
    throw new ApiFailure({ url, method, isTimeout: controller.signal.aborted, cause });
  } finally {
    clearTimeout(timer);
  }
}
