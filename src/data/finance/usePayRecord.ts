/*
 * Brings together the pay queries of one employee, or of the signed-in user when none is given.
 * Each query applies its own permission check, so a part the viewer may not see stays disabled and
 * without an error of its own.
 */
import { getPath } from '@/core/telemetry/getPath';
import type { ViewedEmployee } from '../profile/ViewedEmployee';
import { useCurrentUser } from '../session/useCurrentUser';
import { usePageView } from '../session/usePageView';
import { type PayslipOptions, useLoansQuery, usePayslipsQuery, useSalaryQuery } from './payQueries';
import { usePayCurrency } from './usePayCurrency';

/** An employee's salary, payslips and loans, as far as the viewer may see them. */
export function usePayRecord(given: ViewedEmployee | undefined, options?: PayslipOptions) {
  const signedIn = useCurrentUser();
  const user = given ?? signedIn;
  usePageView('SalaryAndFinancialScreen', getPath.SalaryAndFinancialScreen, user?.id);
  const salary = useSalaryQuery(user);
  const payslips = usePayslipsQuery(user, options);
  const loans = useLoansQuery(user);
  // This reads the same query key as `salary`, so both use one cache entry.
  const currencyCode = usePayCurrency(user);
  // Relies on the payslips arriving newest first; nothing sorts them here.
  const latestPayslip = payslips.data?.[0];
  const latestLoan = loans.data?.[0];

  const parts = [salary, payslips, loans];
  const refresh = () => {
    // `refetch` runs even on a disabled query, so without this filter a refresh would request
    // loans for a viewer who may not see them.
    const shown = parts.filter(({ isEnabled }) => isEnabled);
    return Promise.all(shown.map(({ refetch }) => refetch()));
  };
  return {
    user,
    salary,
    payslips,
    loans,
    currencyCode,
    latestPayslip,
    latestLoan,
    isEmpty:
      !salary.data?.salary_setting?.length &&
      !latestPayslip &&
      !latestLoan &&
      !parts.some(({ isLoading, error }) => isLoading || error),
    refresh,
  };
}
