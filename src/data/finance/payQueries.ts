import { apiGet } from '@/core/http/handleApi';
import { ALWAYS_STALE } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';
import { useHasPermission } from '../permissions/useHasPermission';
import type { ViewedEmployee } from '../profile/ViewedEmployee';
import { useCurrentUser } from '../session/useCurrentUser';

type Text = string | null;

export type SalaryComponent = { name: string; amount: number };

export type SalaryCompensation = {
  total?: number | null;
  currency?: { code?: Text } | null;
  salary_setting?: SalaryComponent[] | null;
};

export type EmployeeLoan = {
  id: number;
  loan_type?: { name?: Text } | null;
  status?: Text;
  status_i18n?: Text;
  amount?: number | null;
  pending_amount?: number | null;
  monthly_deduction?: number | null;
  first_instalment_date?: Text;
  return_date?: Text;
};

export type PayslipSummary = { id: number; month_year_i18n?: Text };

/**
 * Approvals and pay runs change these records, so they are loaded again whenever a screen opens.
 */
const FRESH = { staleTime: ALWAYS_STALE };

async function fetchPay<Answer>(employeeId: number, part: string): Promise<Answer | undefined> {
  const { data } = await apiGet<{ data?: Answer }>(`/finance/employees/${employeeId}/${part}`);
  return data;
}

/** The employee whose pay is shown. */
export type Owner = Pick<ViewedEmployee, 'id' | 'paygroup' | 'is_ajeer'> | undefined;

export function useSalaryQuery(employee: Owner, options: { staleTime?: number } = {}) {
  const id = employee?.id ?? 0;
  const maySee = useHasPermission('view_salary_and_financial_information', employee?.id);
  return useQuery({
    queryKey: QueryKeys.finance.salary(id),
    queryFn: async () => (await fetchPay<SalaryCompensation>(id, 'compensation')) ?? {},
    enabled: maySee && id > 0,
    ...FRESH,
    ...options,
  });
}

export function useLoansQuery(employee: Owner) {
  const id = employee?.id ?? 0;
  const maySee = useHasPermission('view_loans', employee?.id);
  return useQuery({
    queryKey: QueryKeys.finance.loans(id),
    queryFn: async () => (await fetchPay<{ loans?: EmployeeLoan[] }>(id, 'loans'))?.loans ?? [],
    enabled: maySee && id > 0,
    ...FRESH,
  });
}

/**
 * Whether the company shares payslips with the employees of a pay group or, without an id, with
 * those who are in none.
 */
async function isSharingPayslips(payGroupId: number | undefined): Promise<boolean> {
  const { data } = await apiGet<{ data?: { is_payslips_sharing_enabled?: { value?: boolean } } }>(
    '/finance/configurations',
    { paygroup_id: payGroupId },
  );
  return data?.is_payslips_sharing_enabled?.value === true;
}

export type PayslipOptions = {
  /** Also requests payslips for employees without a pay group, as the first generation does. */
  asksWithoutPayGroup?: boolean;
};

/** An employee's payslips, newest first; empty when the company doesn't share them. */
export function usePayslipsQuery(
  employee: Owner,
  { asksWithoutPayGroup = false }: PayslipOptions = {},
) {
  const id = employee?.id ?? 0;
  const maySee = useHasPermission('view_salary_and_financial_information', employee?.id);
  const signedIn = useCurrentUser();
  const payGroup = employee?.paygroup ?? (signedIn?.id === id ? signedIn.paygroup : null);
  return useQuery({
    queryKey: QueryKeys.finance.payslips(id),
    queryFn: async () => {
      if (!payGroup?.id && !asksWithoutPayGroup) return [];
      if (!(await isSharingPayslips(payGroup?.id))) return [];
      return (await fetchPay<{ payslips?: PayslipSummary[] }>(id, 'payslips'))?.payslips ?? [];
    },
    // Employees on loan from another company are paid by that company.
    enabled: maySee && !employee?.is_ajeer,
    ...FRESH,
  });
}
