/*
 * Loads the report of a single payslip, cached per employee and payslip, and waits until both ids
 * are non-zero. Unlike the queries in `payQueries`, it sets no `staleTime` of its own.
 */
import { apiGet } from '@/core/http/handleApi';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';

type Amount = number | null;

export type PayslipPart = {
  total_amount?: Amount;
  /**
   * The keys aren't fixed, so a breakdown is read by going through its entries, with `title_i18n`
   * as the label.
   */
  breakdown?: Record<string, { title_i18n?: string | null; total_amount?: Amount }> | null;
};

export type PayslipReport = {
  month_year?: string | null;
  net_salary?: Amount;
  employee?: { currency?: { code?: string | null } | null; payment_method?: string | null } | null;
  earnings?: PayslipPart | null;
  additions?: PayslipPart | null;
  deductions?: PayslipPart | null;
  total_earnings?: Amount;
  total_additions?: Amount;
  total_deductions?: Amount;
};

/** The earnings and deductions of one month's salary. */
export const usePayslipDetails = (employeeId: number, payslipId: number) =>
  useQuery({
    queryKey: QueryKeys.finance.payslipDetails(employeeId, payslipId),
    queryFn: async () => {
      const { data } = await apiGet<{ data?: { payslip_report?: PayslipReport | null } }>(
        `/finance/employees/${employeeId}/payslips/${payslipId}`,
      );
      // A missing report becomes `null`, because TanStack Query doesn't accept `undefined` as
      // data.
      return data?.payslip_report ?? null;
    },
    enabled: Boolean(employeeId && payslipId),
  });
