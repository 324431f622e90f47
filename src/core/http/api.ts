import { BuildConfig } from '../config/BuildConfig';
import { getIsStorageInitialized, getStorage } from '../storage/getStorage';
import { dedupedInitializeMigratedStorage } from '../storage/migratedStorage';
import { ApiFailure } from './ApiFailure';
import { captureExchange } from './capturedRequests';
import type { QueryParams } from './encodeQuery';
import { type HttpRequest, type HttpResponse, send } from './send';

type FailureHandler = (failure: ApiFailure, token: string | undefined) => Promise<void>;

let handleFailure: FailureHandler | undefined;

/**
 * Sets the function that handles failures which concern the whole client. It runs before the caller
 * gets the failure.
 */
export function setFailureHandler(handler: FailureHandler): void {
  handleFailure = handler;
}

/**
 * Stores the renewed token of a response, but only if the request was sent with the current one.
 * Otherwise a late response would bring back an older token.
 */
function upgradeToken(usedToken: string | undefined, headers: Headers): void {
  const upgrade = headers.get('x-access-token-upgrade');
  if (!upgrade || !usedToken || !getIsStorageInitialized()) return;
  const storage = getStorage();
  if (storage.accessToken === usedToken && upgrade !== usedToken) storage.accessToken = upgrade;
}

function withDefaults(request: HttpRequest, token: string | undefined): HttpRequest {
  const headers = new Headers(api.defaults.headers);
  for (const [name, value] of Object.entries(request.headers ?? {})) {
    if (value !== undefined) headers.set(name, value);
  }
  if (token) headers.set('Access-Token', token);
  const all: Record<string, string> = {};
  headers.forEach((value, name) => {
    all[name] = value;
  });
  return {
    ...request,
    baseURL: request.baseURL ?? api.defaults.baseURL,
    params: { ...api.defaults.params, ...request.params },
    headers: all,
  };
}

async function request<Body = unknown>(options: HttpRequest): Promise<HttpResponse<Body>> {
  const { accessToken } = await dedupedInitializeMigratedStorage();
  let headers: Headers | undefined;
  try {
    const answer = await send<Body>(withDefaults(options, accessToken), (received) => {
      headers = received;
      upgradeToken(accessToken, received);
    });
    captureExchange(options, { status: answer.status, body: answer.data, headers });
    return answer;
  } catch (failure) {
    if (failure instanceof ApiFailure) {
      captureExchange(options, { status: failure.status, body: failure.body, headers });
      const isLeftToCaller = options.isFarewell || (options.isUnasked && failure.status === 403);
      if (!isLeftToCaller) await handleFailure?.(failure, accessToken);
    }
    throw failure;
  }
}

/**
 * The HTTP client of the service. `defaults` apply to every request that doesn't override them.
 * Screens and queries use `handleApi`, `apiGet` and so on instead.
 */
export const api = {
  defaults: {
    baseURL: BuildConfig.BASE_URL,
    headers: new Headers(),
    params: {} as QueryParams,
  },
  request,
};
