/*
 * Shows either the reports or the claims of one expense tab, chosen by a boolean in the expense
 * store. The switch writes that boolean through the store's setter, and the same value decides
 * which list is rendered, so the two agree. The tab and the scope go on unchanged to whichever
 * list is shown.
 */
import type { ExpenseScope } from '@/data/spend/spendStatuses';
import { type ExpenseTab, useExpenseStore } from '@/data/spend/useExpenseStore';
import { ButtonSwitchControl } from '@/design-system/ButtonSwitchControl/ButtonSwitchControl';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { ExpenseClaims } from './ExpenseClaims/ExpenseClaims';
import { ExpenseReports } from './ExpenseReport/ExpenseReports';
import { useSelectedTab } from './useSelectedTab';

type Props = { tab: ExpenseTab; scope: ExpenseScope; onCreateClaimPress: () => void };

/** The reports or the claims of a scope, with a switch between the two. */
export function ExpensesTab({ tab, scope, onCreateClaimPress }: Props) {
  const { t } = useTranslation();
  const isAll = tab === 'allExpenses';
  // 'allExpenses' has its own flag and the other tabs share a second one. The setter below must be
  // picked by the same test, or the switch would write a flag that this tab doesn't read.
  const isReport = useExpenseStore((state) =>
    isAll ? state.isAllReportEnable : state.isMyReportEnable,
  );
  const setIsReport = useExpenseStore((state) =>
    isAll ? state.setIsAllReportEnable : state.setIsMyReportEnable,
  );
  useSelectedTab(tab, scope);
  const items = [
    { label: t('spend.label.expense_reports'), value: true },
    { label: t('spend.label.expenses'), value: false },
  ];
  return (
    <>
      <ButtonSwitchControl
        items={items}
        value={isReport}
        setValue={setIsReport}
        containerStyle={layoutSharedStyles.mt16}
      />
      {isReport ? (
        <ExpenseReports tab={tab} scope={scope} />
      ) : (
        <ExpenseClaims tab={tab} scope={scope} onCreateClaimPress={onCreateClaimPress} />
      )}
    </>
  );
}
