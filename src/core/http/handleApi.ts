/*
 * Sends requests through `api.request` with the slug, the language and the app version, and
 * returns only the body. `handleApi` does the work; the helpers below it only set the method and
 * arrange the arguments.
 */
import { device } from '@/platform/device';
import { applyDeveloperEnvironment } from '../config/developerEnvironment';
import { dedupedInitializeMigratedStorage } from '../storage/migratedStorage';
import { isMissing } from './ApiFailure';
import { api } from './api';
import type { QueryParams } from './encodeQuery';
import type { HttpHeaders, HttpMethod, HttpRequest } from './send';

export type ApiRequestOptions = {
  url: string;
  method: HttpMethod;
  data?: unknown;
  params?: QueryParams;
  /** Override the standard headers. */
  customHeaders?: HttpHeaders;
  baseURL?: string;
  /** The request deletes something, so a 404 counts as success. Always true for DELETE. */
  isDeletion?: boolean;
} & Pick<HttpRequest, 'isUnasked' | 'isQuestion' | 'isFarewell' | 'needsSuccess' | 'signal'>;

export const getAppVersionHeader = () => `android::${device.getFacts().appVersion}`;

/** Sends a request and returns the body of the response. Every failure is an `ApiFailure`. */
export async function handleApi<Body = unknown>(options: ApiRequestOptions): Promise<Body> {
  // `isDeletion` is taken out because only the `catch` below needs it.
  const { customHeaders, params, isDeletion = options.method === 'DELETE', ...request } = options;
  // Waits until the storage is ready. The defaults replace only undefined, so without a company an
  // empty slug is sent.
  const { locale = 'en', slug = '' } = await dedupedInitializeMigratedStorage();
  applyDeveloperEnvironment();
  const headers = {
    slug,
    locale,
    'X-App-Version': getAppVersionHeader(),
    ...customHeaders,
  };
  try {
    // The caller's parameters come last: `{ slug: 'other' }` changes the parameter, but not the
    // header `slug`.
    const answer = await api.request<Body>({ ...request, params: { slug, ...params }, headers });
    return answer.data;
  } catch (failure) {
    // The response to an earlier attempt to delete it may have been lost.
    if (isDeletion && isMissing(failure)) return {} as Body;
    // `api.request` has already awaited the failure handler, which may have told the person.
    // `takeUnsaid` tells whether the caller still has to.
    throw failure;
  }
}

/**
 * With `isUnasked`, a 403 skips the failure handler and is left to the caller.
 */
export const apiGet = <Body = unknown>(
  url: string,
  params?: QueryParams,
  customHeaders?: HttpHeaders,
  { isUnasked }: Pick<HttpRequest, 'isUnasked'> = {},
) => handleApi<Body>({ url, method: 'GET', params, customHeaders, isUnasked });

export const apiPost = <Body = unknown>(url: string, data?: unknown, customHeaders?: HttpHeaders) =>
  handleApi<Body>({ url, method: 'POST', data, customHeaders });

export const apiPut = <Body = unknown>(url: string, data?: unknown, customHeaders?: HttpHeaders) =>
  handleApi<Body>({ url, method: 'PUT', data, customHeaders });

export const apiPatch = <Body = unknown>(
  url: string,
  data?: unknown,
  customHeaders?: HttpHeaders,
) => handleApi<Body>({ url, method: 'PATCH', data, customHeaders });

/**
 * Resolves with `{}` when the service answers 404, so fields of `Body` may be missing.
 */
export const apiDelete = <Body = unknown>(
  url: string,
  data?: unknown,
  customHeaders?: HttpHeaders,
) => handleApi<Body>({ url, method: 'DELETE', data, customHeaders });

/**
 * `params` is spread last, so a `page` or `per_page` in it overrides the argument.
 */
export const apiGetPaginated = <Body = unknown>(
  url: string,
  page = 1,
  per_page = 20,
  params?: QueryParams,
) => apiGet<Body>(url, { page, per_page, ...params });
