import { type Owner, useSalaryQuery } from './payQueries';
import { useOrganizationCurrency } from './useOrganizationCurrency';

/** The currency in which somebody is paid; that of the company for who may not see the salary. */
export function usePayCurrency(employee: Owner): string {
  const organization = useOrganizationCurrency();
  // Any salary read before will do: its currency hardly changes.
  const { data } = useSalaryQuery(employee, { staleTime: Number.POSITIVE_INFINITY });
  return data?.currency?.code || organization.code;
}
