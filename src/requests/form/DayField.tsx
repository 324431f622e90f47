import { DateView, type DateViewProps } from '@/components/fields/DateView/DateView';
import { useTranslation } from '@/i18n/useTranslation';
import { showDay, toDate, toDay } from './formDays';

type Props = Pick<DateViewProps, 'label' | 'placeHolder' | 'disabled'> & {
  /** "YYYY-MM-DD", or empty. */
  day: string;
  onChange: (day: string) => void;
  /** The day at which the calendar opens while the field is empty. */
  near?: string;
  /** Formats the day for the field. */
  writeDay?: (day: string) => string;
};

export function DayField({
  day,
  onChange,
  near,
  placeHolder,
  writeDay = showDay,
  ...others
}: Props) {
  const { t } = useTranslation();
  return (
    <DateView
      {...others}
      placeHolder={placeHolder ?? t('kindly_select_a_date')}
      selectedDate={writeDay(day)}
      pickerDate={toDate(day || (near ?? ''))}
      onConfirmDate={(date) => onChange(toDay(date))}
    />
  );
}
