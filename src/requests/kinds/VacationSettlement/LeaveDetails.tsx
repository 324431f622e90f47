import type { DaysTransaction } from '@/data/finance/payrunQueries';
import type { Translate, TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsPropertiesSection } from '../../details/blocks/RequestsV2DetailsPropertiesSection';
import type { RequestDetailsProperty } from '../../details/properties/RequestDetailsProperty';
import { withDashes } from '../../details/properties/withValues';

/** "0.5 Day", "3 Days"; the unit alone when there are none. */
const getDays = (t: Translate, days: number | null = null) => {
  const isOne = days !== null && days <= 1;
  return `${days || ''} ${t(isOne ? 'label.day' : 'create_label.days')}`.trim();
};

const getPeriodRows = (
  t: Translate,
  labelKey: TranslationKey,
  [period]: readonly DaysTransaction[],
): RequestDetailsProperty[] =>
  withDashes([
    { type: 'text', labelKey, value: getDays(t, period?.days) },
    { type: 'date', id: `${labelKey}-from`, labelKey: 'label.from', value: period?.from },
    { type: 'date', id: `${labelKey}-to`, labelKey: 'label.to', value: period?.to },
  ]);

type Props = Record<
  'workingDaysTransaction' | 'vacationDaysTransaction',
  readonly DaysTransaction[]
>;

/** For which days the salary is paid: those worked before the leave, and the leave itself. */
export function LeaveDetails({ workingDaysTransaction, vacationDaysTransaction }: Props) {
  const { t } = useTranslation();
  return (
    <RequestsV2DetailsPropertiesSection
      title={t('label.leave_details')}
      items={[
        ...getPeriodRows(t, 'label.working_days', workingDaysTransaction),
        ...getPeriodRows(t, 'label.leave_duration', vacationDaysTransaction),
      ]}
    />
  );
}
