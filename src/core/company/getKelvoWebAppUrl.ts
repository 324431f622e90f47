import { BuildConfig } from '../config/BuildConfig';
import { api } from '../http/api';
import { getStorage } from '../storage/getStorage';

function getWebDomain(baseUrl: string): string | undefined {
  const { ENV, WEB_DOMAIN, REGIONAL_WEB_DOMAIN } = BuildConfig;
  if (ENV === 'development') return undefined;
  const isRegional = ENV === 'production' && /^https?:\/\/[^/]*\.sa([.:/]|$)/i.test(baseUrl);
  return (isRegional && REGIONAL_WEB_DOMAIN) || WEB_DOMAIN || undefined;
}

/**
 * The address of the company's web front end, or undefined if there is none. The region is derived
 * from `baseUrl`.
 */
export function getWebFrontendOrigin(
  slug: string | null | undefined,
  baseUrl = api.defaults.baseURL ?? '',
): string | undefined {
  const domain = getWebDomain(baseUrl);
  return domain && slug ? `https://${slug}.${domain}` : undefined;
}

/** The address of a page in the company's web front end. */
export function getKelvoWebAppUrl(path: `/${string}`): string | undefined {
  const origin = getWebFrontendOrigin(getStorage().slug);
  return origin && `${origin}/#${path}`;
}

export function buildEmployeeProfileWebUrl(
  slug: string | null | undefined,
  employeeId: number,
  baseUrl?: string,
): string | undefined {
  const origin = getWebFrontendOrigin(slug, baseUrl);
  return origin && `${origin}/#/employees/${employeeId}/personal`;
}
