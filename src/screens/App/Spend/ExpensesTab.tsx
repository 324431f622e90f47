import { useEffect } from 'react';
import type { ExpenseScope } from '@/data/spend/spendStatuses';
import { type ExpenseKind, type ExpenseTab, useExpenseStore } from '@/data/spend/useExpenseStore';
import { ButtonSwitchControl } from '@/design-system/ButtonSwitchControl/ButtonSwitchControl';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { ExpenseClaims } from './ExpenseClaims/ExpenseClaims';
import { ExpenseReports } from './ExpenseReport/ExpenseReports';

type Props = { tab: ExpenseTab; scope: ExpenseScope; onCreateClaimPress: () => void };

/** Either the reports or the claims of a scope. */
export function ExpensesTab({ tab, scope, onCreateClaimPress }: Props) {
  const { t } = useTranslation();
  const kind = useExpenseStore((state) => state.kinds[tab]);
  const setKind = useExpenseStore((state) => state.setKind);
  const setApprovalScope = useExpenseStore((state) => state.setApprovalScope);
  useEffect(() => setApprovalScope(scope), [scope, setApprovalScope]);
  const items: { label: string; value: ExpenseKind }[] = [
    { label: t('spend.label.expense_reports'), value: 'report' },
    { label: t('spend.label.expenses'), value: 'claim' },
  ];
  return (
    <>
      <ButtonSwitchControl
        items={items}
        value={kind}
        setValue={(next) => setKind(tab, next)}
        containerStyle={layoutSharedStyles.mt16}
      />
      {kind === 'report' ? (
        <ExpenseReports tab={tab} scope={scope} />
      ) : (
        <ExpenseClaims tab={tab} scope={scope} onCreateClaimPress={onCreateClaimPress} />
      )}
    </>
  );
}
