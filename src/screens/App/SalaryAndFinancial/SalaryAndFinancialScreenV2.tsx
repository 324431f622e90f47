/*
 * Sums up an employee's pay in three sections: the salary breakdown, the latest payslip and the
 * latest loan. One hook supplies the queries and the derived values. Sections load and fail
 * separately, so the frame gets a fixed idle query that still carries the refresh for the whole
 * record. The payslip and loan sections link to the full lists and pass the same user on.
 */
import { EmployeeRecordScreen } from '@/components/frames/EmployeeRecordScreen/EmployeeRecordScreen';
import { showInOrder } from '@/components/frames/EmployeeRecordScreen/showInOrder';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { usePayRecord } from '@/data/finance/usePayRecord';
import { Empty } from '@/design-system/Empty/Empty';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { LoanItem } from './LoanItem';
import { PaySection } from './PaySection';
import { PayslipItemCard } from './PayslipItemCard';
import { LoanPlaceholder, PayslipPlaceholder, SalaryPlaceholder } from './placeholders';
import { SalaryBreakdown } from './SalaryBreakdown';

/** What an employee earns and owes, as far as the viewer may see it. */
export default function SalaryAndFinancialScreenV2({
  route,
}: ScreenProps<'SalaryAndFinancialScreen'>) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // The rest object keeps the refresh function, the currency code and the isEmpty flag, used below
  // as record.
  const { user, salary, payslips, loans, latestPayslip, latestLoan, ...record } = usePayRecord(
    route.params?.user,
  );
  // The order of this array must match the order of the names on the left and of the sections
  // below. The as const keeps it a tuple, so each name keeps the type of its own query. These
  // parts drive the loading and error states, while the content is read from the original results.
  const [salaryPart, payslipsPart, loansPart] = showInOrder([salary, payslips, loans] as const);

  // Each section's child is a condition that turns falsy when there is no data, which lets
  // PaySection hide itself. The double negation makes a length of 0 into false, so no bare 0
  // reaches the tree as a child.
  return (
    <EmployeeRecordScreen
      title={t('salary_and_financial')}
      // Each section shows its own loading and error state.
      query={{ isLoading: false, error: null, refetch: record.refresh }}
    >
      <PaySection
        title={t('salary_breakdown')}
        query={salaryPart}
        placeholder={<SalaryPlaceholder />}
      >
        {!!salary.data?.salary_setting?.length && <SalaryBreakdown salary={salary.data} />}
      </PaySection>
      <PaySection
        title={t('payslips')}
        query={payslipsPart}
        placeholder={<PayslipPlaceholder />}
        onOpenAll={() => navigation.navigate('PaySlipsScreen', { user })}
        openAllLabel={t('all_payslips')}
      >
        {latestPayslip && user?.id && <PayslipItemCard userId={user.id} item={latestPayslip} />}
      </PaySection>
      <PaySection
        title={t('loans')}
        query={loansPart}
        placeholder={<LoanPlaceholder />}
        onOpenAll={() => navigation.navigate('LoansScreen', { user })}
        openAllLabel={t('all_loans')}
      >
        {latestLoan && <LoanItem item={latestLoan} currencyCode={record.currencyCode} />}
      </PaySection>
      {record.isEmpty && (
        <Empty avatarIcon={IconEnum.MoneyBill} title={t('description.no_results_found')} />
      )}
    </EmployeeRecordScreen>
  );
}
