import { useOrganizationCurrency } from '@/data/finance/useOrganizationCurrency';
import { useEmployeeTabQuery } from '@/data/profile/useEmployeeProfile';

/** The currency in which an employee is paid; the company's for those who may not know it. */
export function useLoanCurrency(employeeId: number) {
  const payment = useEmployeeTabQuery(employeeId, 'salary_and_financial');
  const company = useOrganizationCurrency();
  const code = payment.data?.currency?.code ?? company.code;
  return {
    code,
    decimalPlaces: company.getDecimalPlaces(code),
    isLoading: payment.isLoading || company.isLoading,
  };
}
