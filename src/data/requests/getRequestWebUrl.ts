import { getKelvoWebAppUrl } from '@/core/company/getKelvoWebAppUrl';

type Asked = {
  employeeId: number | string | undefined;
  requestType: string | undefined;
  sequentialId: number | string | undefined;
};

/** The address of a request in the company's web front end; undefined where there is none. */
export function getRequestWebUrl({ employeeId, requestType, sequentialId }: Asked) {
  const query = Object.entries({
    employee_id: employeeId,
    request_type: requestType,
    sequential_id: sequentialId,
  }).map(([name, value]) => `${name}=${encodeURIComponent(value ?? '')}`);
  return getKelvoWebAppUrl(`/?${query.join('&')}`);
}
