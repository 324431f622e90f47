/*
 * Shows two groups of rows, working days and leave, each with a number of days, a start and an
 * end. Both groups come from getPeriodRows, which formats the count with getDays and the dates
 * with getDateRow. Nothing is fetched here: the caller passes the transactions in.
 */
import type { DaysTransaction } from '@/data/finance/payrunQueries';
import type { Translate, TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { parseDate } from '@/utils/dateFormats';
import { RequestsV2DetailsPropertiesSection } from '../../details/blocks/RequestsV2DetailsPropertiesSection';
import type { RequestDetailsProperty } from '../../details/properties/RequestDetailsProperty';
import { withDashes } from '../../details/properties/withValues';

/** "0.5 Day", "3 Days"; the unit alone when there are none. */
const getDays = (t: Translate, days: number | null = null) => {
  // Up to 1 the singular is used: 1 gives "1 Day", 1.5 gives "1.5 Days". With 0 the number is
  // dropped and the singular stays; a missing count leaves the plural.
  const isOne = days !== null && days <= 1;
  return `${days || ''} ${t(isOne ? 'label.day' : 'create_label.days')}`.trim();
};

/** "04 Jan, 2027", the format of the request's date above. */
const getDateRow = (
  period: TranslationKey,
  labelKey: TranslationKey,
  date: string | null | undefined,
): RequestDetailsProperty => ({
  type: 'text',
  id: `${period}-${labelKey}`,
  labelKey,
  value: parseDate(date).date,
});

/**
 * Only the first transaction is read; an empty list leaves period undefined. Both groups use the
 * same from and to labels, so labelKey goes into the row ids to keep them apart.
 */
const getPeriodRows = (
  t: Translate,
  labelKey: TranslationKey,
  [period]: readonly DaysTransaction[],
): RequestDetailsProperty[] =>
  withDashes([
    { type: 'text', labelKey, value: getDays(t, period?.days) },
    getDateRow(labelKey, 'label.from', period?.from),
    getDateRow(labelKey, 'label.to', period?.to),
  ]);

type Props = Record<
  'workingDaysTransaction' | 'vacationDaysTransaction',
  readonly DaysTransaction[]
>;

/** The days for which the salary is paid: those worked before the leave, and the leave itself. */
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
