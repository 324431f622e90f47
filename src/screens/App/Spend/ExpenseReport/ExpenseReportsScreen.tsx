/*
 * Puts the report list into a screen with its own top bar, and fixes the filters to those of the
 * myExpenses tab and the scope to MYSELF.
 */
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { ExpenseScope } from '@/data/spend/spendStatuses';
import { useTranslation } from '@/i18n/useTranslation';
import { ExpenseReports } from './ExpenseReports';

/** The signed-in employee's own expense reports, outside the spend tab. */
export default function ExpenseReportsScreen() {
  const { t } = useTranslation();
  return (
    <ScreenLayout topBarLabel={t('spend.label.expense_reports')}>
      <ExpenseReports tab="myExpenses" scope={ExpenseScope.MYSELF} />
    </ScreenLayout>
  );
}
