import { useOrganizationCurrency } from '@/data/finance/useOrganizationCurrency';
import { useEmployeeTabQuery } from '@/data/profile/useEmployeeProfile';
import type { RequestDetails } from '@/data/requests/RequestDetails';

/** The currency of the employee's salary; `code` is empty if the user has no access to it. */
export function useLoanCurrency(employeeId: number, request: RequestDetails | undefined) {
  const payment = useEmployeeTabQuery(employeeId, 'salary_and_financial');
  const { getDecimalPlaces, isLoading } = useOrganizationCurrency();
  const code = payment.data?.currency?.code ?? request?.employee?.currency?.code ?? '';
  return {
    code,
    decimalPlaces: getDecimalPlaces(code),
    isLoading: payment.isLoading || isLoading,
  };
}
