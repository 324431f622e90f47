/*
 * Lays out the parts of a vacation settlement and its final amount in an amounts section. The
 * total is the value passed in, not a sum made here, so a missing part doesn't change it.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { AmountsSection } from '../../details/blocks/AmountsSection';

type Amount = number | string | null | undefined;

/**
 * Despite their names, the two days totals hold money: they are shown as salary amounts.
 */
type Props = { currencyCode: string | null | undefined } & Record<
  'totalWorkingDays' | 'totalVacationDays' | 'totalAdditions' | 'totalDeductions' | 'totalAmount',
  Amount
>;

/** What the salary before a leave is made up of. */
export function SummaryComponent({ currencyCode, ...totals }: Props) {
  const { t } = useTranslation();
  return (
    <AmountsSection
      title={t('label.tabs.summary')}
      currencyCode={currencyCode}
      amounts={[
        { labelKey: 'label.working_days_salary', value: totals.totalWorkingDays },
        { labelKey: 'label.vacation_days_salary', value: totals.totalVacationDays },
        { labelKey: 'label.additions', value: totals.totalAdditions },
        { labelKey: 'label.deduction', value: totals.totalDeductions },
      ]}
      total={{ labelKey: 'label.final_settelment', value: totals.totalAmount }}
    />
  );
}
