import { HALF_AN_HOUR } from '@/core/query/freshness';
import { type Owner, useSalaryQuery } from './payQueries';
import { useOrganizationCurrency } from './useOrganizationCurrency';

/**
 * The currency in which an employee is paid, or the company's currency when the viewer may not see
 * the salary.
 */
export function usePayCurrency(employee: Owner): string {
  const organization = useOrganizationCurrency();
  // A salary read within the last half hour will do, because its currency hardly ever changes.
  const { data } = useSalaryQuery(employee, { staleTime: HALF_AN_HOUR });
  return data?.currency?.code || organization.code;
}
