import { HALF_AN_HOUR } from '@/core/query/freshness';
import { type Owner, useSalaryQuery } from './payQueries';
import { useOrganizationCurrency } from './useOrganizationCurrency';

/** The currency in which somebody is paid; that of the company for who may not see the salary. */
export function usePayCurrency(employee: Owner): string {
  const organization = useOrganizationCurrency();
  // A salary that was read lately will do: its currency hardly changes.
  const { data } = useSalaryQuery(employee, { staleTime: HALF_AN_HOUR });
  return data?.currency?.code || organization.code;
}
