import { useSalaryQuery } from '@/data/finance/payQueries';
import { useOrganizationCurrency } from '@/data/finance/useOrganizationCurrency';
import type { ViewedEmployee } from '@/data/profile/ViewedEmployee';

/** The currency in which somebody is paid; that of the company for who may not see the salary. */
export function usePayCurrency(employee: ViewedEmployee | undefined): string {
  const organization = useOrganizationCurrency();
  return useSalaryQuery(employee).data?.currency?.code || organization.code;
}
