import { BuildConfig } from '@/core/config/BuildConfig';
import { api } from '@/core/http/api';
import { getStorage } from '@/core/storage/getStorage';

type Asked = {
  employeeId: number | string | undefined;
  requestType: string | undefined;
  sequentialId: number | string | undefined;
};

function getWebDomain(): string | undefined {
  const { ENV, WEB_DOMAIN, REGIONAL_WEB_DOMAIN } = BuildConfig;
  if (ENV === 'development') return undefined;
  const isRegional = ENV === 'production' && /\.sa([:/]|$)/.test(api.defaults.baseURL ?? '');
  return (isRegional && REGIONAL_WEB_DOMAIN) || WEB_DOMAIN || undefined;
}

/** The same request in the company's web front end; nothing where there is none. */
export function getRequestWebUrl({ employeeId, requestType, sequentialId }: Asked) {
  const domain = getWebDomain();
  const { slug } = getStorage();
  if (!domain || !slug) return undefined;
  const query = Object.entries({
    employee_id: employeeId,
    request_type: requestType,
    sequential_id: sequentialId,
  }).map(([name, value]) => `${name}=${encodeURIComponent(value ?? '')}`);
  return `https://${slug}.${domain}/#/?${query.join('&')}`;
}
