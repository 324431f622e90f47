import { EmployeeRecordScreen } from '@/components/frames/EmployeeRecordScreen/EmployeeRecordScreen';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getPath } from '@/core/telemetry/getPath';
import { useLoansQuery, usePayslipsQuery, useSalaryQuery } from '@/data/finance/payQueries';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { usePageView } from '@/data/session/usePageView';
import { Empty } from '@/design-system/Empty/Empty';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { LoanItem } from './LoanItem';
import { PaySection } from './PaySection';
import { PayslipItemCard } from './PayslipItemCard';
import { SalaryBreakdown } from './SalaryBreakdown';

/** What an employee earns and owes, as far as the viewer may see it. */
export default function SalaryAndFinancialScreenV2({
  route,
}: ScreenProps<'SalaryAndFinancialScreen'>) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const signedIn = useCurrentUser();
  const user = route.params?.user ?? signedIn;
  usePageView('SalaryAndFinancialScreen', getPath.SalaryAndFinancialScreen, user?.id);
  const salary = useSalaryQuery(user);
  const payslips = usePayslipsQuery(user);
  const loans = useLoansQuery(user);
  const latestPayslip = payslips.data?.[0];
  const latestLoan = loans.data?.[0];

  const parts = [salary, payslips, loans];
  const components = salary.data?.salary_setting ?? [];
  const isEmpty =
    components.length === 0 &&
    !latestPayslip &&
    !latestLoan &&
    !parts.some(({ isLoading, error }) => isLoading || error);

  const refresh = () => {
    const shown = parts.filter(({ isEnabled }) => isEnabled);
    return Promise.all(shown.map(({ refetch }) => refetch()));
  };

  return (
    <EmployeeRecordScreen
      title={t('salary_and_financial')}
      // Each section says for itself what it waits for.
      query={{ isLoading: false, error: null, refetch: refresh }}
    >
      <PaySection title={t('salary_breakdown')} query={salary} rows={6}>
        {salary.data && components.length > 0 && <SalaryBreakdown salary={salary.data} />}
      </PaySection>
      <PaySection
        title={t('payslips')}
        query={payslips}
        onOpenAll={() => navigation.navigate('PaySlipsScreen', { user })}
        openAllLabel={t('all_payslips')}
      >
        {latestPayslip && user?.id && <PayslipItemCard userId={user.id} item={latestPayslip} />}
      </PaySection>
      <PaySection
        title={t('loans')}
        query={loans}
        onOpenAll={() => navigation.navigate('LoansScreen', { user })}
        openAllLabel={t('all_loans')}
      >
        {latestLoan && <LoanItem user={user} item={latestLoan} />}
      </PaySection>
      {isEmpty && (
        <Empty avatarIcon={IconEnum.MoneyBill} title={t('description.no_results_found')} />
      )}
    </EmployeeRecordScreen>
  );
}
