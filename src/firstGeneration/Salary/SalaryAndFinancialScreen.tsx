/*
 * Shows an employee's pay in three cards, for salary, payslips and loans. `usePayRecord` takes the
 * user from the route and supplies both the queries and the items to show. The queries pass
 * through `showInOrder` before they reach the cards as loading and error state, while the contents
 * come straight from the hook. A press on the payslip goes to `usePayslipViewer`, whose `viewer`
 * is handed to the frame as its footer.
 */
import { StyleSheet, View } from 'react-native';
import { showInOrder } from '@/components/frames/EmployeeRecordScreen/showInOrder';
import { EmptyList } from '@/components/lists/EmptyList/EmptyList';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { usePayRecord } from '@/data/finance/usePayRecord';
import { useTranslation } from '@/i18n/useTranslation';
import { FirstGenerationRecordScreen } from '../widgets/FirstGenerationRecordScreen/FirstGenerationRecordScreen';
import { CardPart } from './CardPart';
import { LoanItem } from './LoanItem';
import { PayslipItem } from './PayslipItem';
import { SalaryCard } from './SalaryCard';
import { usePayslipViewer } from './usePayslipViewer';

/** What an employee earns and owes, as far as the viewer may see it. */
export default function SalaryAndFinancialScreen({
  route,
}: ScreenProps<'SalaryAndFinancialScreen'>) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { user, salary, payslips, loans, latestPayslip, latestLoan, ...record } = usePayRecord(
    route.params?.user,
    { asksWithoutPayGroup: true },
  );
  // The parts are matched by position, so the order here has to stay that of the array and of the
  // cards below. `as const` keeps the array a tuple.
  const [salaryPart, payslipsPart, loansPart] = showInOrder([salary, payslips, loans] as const);
  // Hooks can't be called conditionally, so the viewer needs a number even while there is no user.
  const userId = user?.id ?? 0;
  const { view, isViewing, viewer } = usePayslipViewer(userId);
  // The text for an empty record also checks `salary.data`, so it can't appear below a filled
  // salary card.
  return (
    <FirstGenerationRecordScreen
      title={t('salary_and_financial')}
      hasCards
      // Each card shows its own loading and error state.
      query={{ isLoading: false, error: null, refetch: record.refresh }}
      footer={viewer}
    >
      <View style={styles.cards}>
        <CardPart title={t('salary')} query={salaryPart} rows={11}>
          {salary.data && <SalaryCard salary={salary.data} currencyCode={record.currencyCode} />}
        </CardPart>
        <CardPart title={t('payslips')} query={payslipsPart} rows={4}>
          {latestPayslip && (
            <PayslipItem
              userId={userId}
              item={latestPayslip}
              onNavigate={() => navigation.navigate('PaySlipsScreen', { user })}
              onView={() => view(latestPayslip.id)}
              isViewing={isViewing}
            />
          )}
        </CardPart>
        <CardPart title={t('loans')} query={loansPart} rows={8}>
          {latestLoan && (
            <LoanItem
              item={latestLoan}
              currencyCode={record.currencyCode}
              onNavigate={() => navigation.navigate('LoansScreen', { user })}
            />
          )}
        </CardPart>
        {record.isEmpty && !salary.data && <EmptyList text={t('description.no_results_found')} />}
      </View>
    </FirstGenerationRecordScreen>
  );
}

const styles = StyleSheet.create({ cards: { flexGrow: 1, gap: 16 } });
