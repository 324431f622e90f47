import { ApiFailure } from './ApiFailure';
import { encodeQuery, type QueryParams } from './encodeQuery';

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

/** In JSON a value after a bracket or a comma is an entry of a list, or part of a text. */
const HAS_EMPTY_ENTRIES = /[[,]\s*null\b/;

/** An empty entry of a list stands for nothing that anybody could show. */
const dropEmptyEntries = (_name: string, value: unknown) =>
  Array.isArray(value) ? value.filter((entry) => entry !== null) : value;

function parseBody(text: string): { body: unknown; isReadable: boolean } {
  if (text === '') return { body: undefined, isReadable: true };
  try {
    return {
      body: JSON.parse(text, HAS_EMPTY_ENTRIES.test(text) ? dropEmptyEntries : undefined),
      isReadable: true,
    };
  } catch {
    return { body: text, isReadable: false };
  }
}

function buildHeaders({ headers = {} }: HttpRequest): Headers {
  const built = new Headers({ accept: 'application/json', 'content-type': 'application/json' });
  for (const [name, value] of Object.entries(headers)) {
    if (value !== undefined) built.set(name, value);
  }
  return built;
}

/**
 * One JSON request as it stands: no session, no defaults, no client-wide handling of its answer.
 * Any answer but a 2xx is an `ApiFailure`, which carries the answer's headers in `onAnswer` only;
 * so is a 2xx that isn't what was asked for, such as the sign-in page of a hotel's network.
 */
export async function send<Body = unknown>(
  request: HttpRequest,
  onAnswer?: (headers: Headers) => void,
): Promise<HttpResponse<Body>> {
  const { url, method = 'GET', data } = request;
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), REQUEST_TIMEOUT_MS);
  try {
    const answer = await fetch(buildAddress(request), {
      method,
      headers: buildHeaders(request),
      body: data === undefined ? undefined : JSON.stringify(data),
      // The session travels in a header; a cookie could only carry an earlier person's.
      credentials: 'omit',
      signal: controller.signal,
    });
    const { body, isReadable } = parseBody(await answer.text());
    onAnswer?.(answer.headers);
    const { ok, status, url: endpoint } = answer;
    if (!ok) throw new ApiFailure({ url, endpoint, method, status, body });
    if (!isReadable) {
      throw new ApiFailure({ url, endpoint, method, status, cause: 'The answer is no JSON' });
    }
    return { data: body as Body, status: answer.status, headers: answer.headers };
  } catch (cause) {
    if (cause instanceof ApiFailure) throw cause;
    throw new ApiFailure({ url, method, isTimeout: controller.signal.aborted, cause });
  } finally {
    clearTimeout(timer);
  }
}
