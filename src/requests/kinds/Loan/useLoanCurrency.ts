import { useOrganizationCurrency } from '@/data/finance/useOrganizationCurrency';
import { useHasPermission } from '@/data/permissions/useHasPermission';
import { useEmployeeTabQuery } from '@/data/profile/useEmployeeProfile';

/** The currency in which an employee is paid; the company's for those who may not know it. */
export function useLoanCurrency(employeeId: number) {
  const seesPayment = useHasPermission('view_salary_and_financial_information', employeeId);
  const payment = useEmployeeTabQuery(employeeId, 'salary_and_financial', { enabled: seesPayment });
  const company = useOrganizationCurrency();
  const code = payment.data?.currency?.code ?? company.code;
  return {
    code,
    decimalPlaces: company.getDecimalPlaces(code),
    isLoading: payment.isLoading || company.isLoading,
  };
}
