import { DateView, type DateViewProps } from '@/components/fields/DateView/DateView';
import { useTranslation } from '@/i18n/useTranslation';
import { showDay, toDate, toDay } from './formDays';

type Props = Pick<DateViewProps, 'label' | 'placeHolder' | 'disabled'> & {
  /** "YYYY-MM-DD", or empty. */
  day: string;
  onChange: (day: string) => void;
  /** Where the calendar opens while there is no day. */
  near?: string;
};

/** A day of a request. */
export function DayField({ day, onChange, near, placeHolder, ...others }: Props) {
  const { t } = useTranslation();
  return (
    <DateView
      {...others}
      placeHolder={placeHolder ?? t('kindly_select_a_date')}
      selectedDate={showDay(day)}
      pickerDate={toDate(day || (near ?? ''))}
      onConfirmDate={(date) => onChange(toDay(date))}
    />
  );
}
