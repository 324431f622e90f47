import { BuildConfig } from '../config/BuildConfig';
import { api } from '../http/api';
import { getStorage } from '../storage/getStorage';

function getWebDomain(): string | undefined {
  const { ENV, WEB_DOMAIN, REGIONAL_WEB_DOMAIN } = BuildConfig;
  if (ENV === 'development') return undefined;
  const isRegional =
    ENV === 'production' && /^https?:\/\/[^/]*\.sa([.:/]|$)/i.test(api.defaults.baseURL ?? '');
  return (isRegional && REGIONAL_WEB_DOMAIN) || WEB_DOMAIN || undefined;
}

/** A page of the company's web front end, which finds it by the fragment; nothing where there is none. */
export function getKelvoWebAppUrl(path: `/${string}`): string | undefined {
  const domain = getWebDomain();
  const { slug } = getStorage();
  return domain && slug ? `https://${slug}.${domain}/#${path}` : undefined;
}
