/*
 * Shows how many days a delegation lasts, counted from its two dates, above the boxes that show
 * the dates themselves.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { countDays } from '@/utils/countDays';
import { DateBoxes } from '../../details/DateBoxes';
import { DetailSubItemView } from '../../details/DetailSubItemView';
import { DetailsSection } from '../../details/DetailsSection';

type Day = string | null | undefined;

/** The length and the dates of a delegation. In this generation, the last day doesn't count. */
export function DelegationDurationView({ from_date, to_date }: { from_date: Day; to_date: Day }) {
  const { t } = useTranslation();
  // A missing or empty date, or a count that is NaN, ends up as 0. The label then reads as a
  // singular, since the plural starts at 2.
  const days = (from_date && to_date && countDays(from_date, to_date)) || 0;
  return (
    <DetailsSection>
      <DetailSubItemView
        Icon="clock"
        label={t('delegation_duration')}
        value={`${days} ${t(days > 1 ? 'create_label.days' : 'label.day')}`}
      />
      <DateBoxes from={from_date} to={to_date} monthFormat="MMM YYYY" />
    </DetailsSection>
  );
}
