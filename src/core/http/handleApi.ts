import { device } from '@/platform/device';
import { applyDeveloperEnvironment } from '../config/developerEnvironment';
import { dedupedInitializeMigratedStorage } from '../storage/migratedStorage';
import { api } from './api';
import type { QueryParams } from './encodeQuery';
import type { HttpHeaders, HttpMethod, HttpRequest } from './send';

export type ApiRequestOptions = {
  url: string;
  method: HttpMethod;
  data?: unknown;
  params?: QueryParams;
  /** Applied last, so they replace the standard headers. */
  customHeaders?: HttpHeaders;
  baseURL?: string;
} & Pick<HttpRequest, 'isUnasked'>;

export const getAppVersionHeader = () => `android::${device.getFacts().appVersion}`;

/** Sends one request and answers the body of its answer. Every failure is an `ApiFailure`. */
export async function handleApi<Body = unknown>(options: ApiRequestOptions): Promise<Body> {
  const { customHeaders, params, ...request } = options;
  const { locale = 'en', slug = '' } = await dedupedInitializeMigratedStorage();
  applyDeveloperEnvironment();
  const answer = await api.request<Body>({
    ...request,
    params: { slug, ...params },
    headers: {
      slug,
      locale,
      'X-App-Version': getAppVersionHeader(),
      ...customHeaders,
    },
  });
  return answer.data;
}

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

export const apiDelete = <Body = unknown>(
  url: string,
  data?: unknown,
  customHeaders?: HttpHeaders,
) => handleApi<Body>({ url, method: 'DELETE', data, customHeaders });

export const apiGetPaginated = <Body = unknown>(
  url: string,
  page = 1,
  per_page = 20,
  params?: QueryParams,
) => apiGet<Body>(url, { page, per_page, ...params });
