/*
 * Lists the parts of a final settlement with their total. Nothing is added up here: the amounts
 * and the total arrive ready from the caller, and `AmountsSection` draws them in the order given.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { AmountsSection } from '../../details/blocks/AmountsSection';

type Amount = number | string | null | undefined;

/**
 * The record makes each total a required prop even though its value may be undefined, so a caller
 * that forgets one gets a type error.
 */
type Props = { currencyCode: string | null | undefined } & Record<
  | 'totalEosEarnings'
  | 'totalLeaveSettlement'
  | 'totalLoanSettlement'
  | 'totalEosSettlement'
  | 'totalAdditions'
  | 'totalDeductions'
  | 'totalAmount',
  Amount
>;

/** What somebody who leaves is still paid, and owes. */
export function SummaryComponent({ currencyCode, ...totals }: Props) {
  const { t } = useTranslation();
  return (
    <AmountsSection
      title={t('label.tabs.summary')}
      currencyCode={currencyCode}
      amounts={[
        { labelKey: 'label.earnings', value: totals.totalEosEarnings },
        { labelKey: 'label.leave_balance_amount', value: totals.totalLeaveSettlement },
        { labelKey: 'loan_amount', value: totals.totalLoanSettlement },
        { labelKey: 'label.end_of_service_reward', value: totals.totalEosSettlement },
        { labelKey: 'label.additions', value: totals.totalAdditions },
        { labelKey: 'label.deduction', value: totals.totalDeductions },
      ]}
      total={{ labelKey: 'label.final_settelment', value: totals.totalAmount }}
    />
  );
}
