/*
 * Asks for the first and last day of a leave and keeps them as day texts in the form's values. The
 * last day can be set in two ways, by its own field or by the calendar that opens after the first
 * day was confirmed, and both end in `setEnd`.
 */
import { useState } from 'react';
import { DatePicker } from '@/components/fields/DatePicker/DatePicker';
import { DateView } from '@/components/fields/DateView/DateView';
import { useTodayDate } from '@/core/clock/todayDateClock';
import { useTranslation } from '@/i18n/useTranslation';
import { showDay, toDate, toDay } from '../../form/formDays';
import type { LeaveFieldsProps } from './LeaveFieldsProps';

type Props = LeaveFieldsProps & { startLabel: string; endLabel: string };

/** First and last day. Choosing the first one opens the calendar for the last one. */
export function LeavePeriod({ leave, set, startLabel, endLabel }: Props) {
  const { t } = useTranslation();
  const today = useTodayDate().toDate();
  const [isEndOpen, setIsEndOpen] = useState(false);
  const earliest = toDate(leave.from);
  const setEnd = (date: Date) => set({ to: toDay(date) });
  return (
    <>
      <DateView
        label={startLabel}
        placeHolder={t('kindly_select_a_date')}
        selectedDate={showDay(leave.from)}
        pickerDate={earliest}
        onConfirmDate={(date) => {
          // The old last day may lie before the new first one: with the 10th to the 12th chosen, a
          // new start on the 15th would leave an impossible period.
          set({ from: toDay(date), to: '' });
          // The calendar opens on the new first day, which is also the earliest it allows.
          setIsEndOpen(true);
        }}
      />
      <DateView
        label={endLabel}
        placeHolder={t('kindly_select_a_date')}
        selectedDate={showDay(leave.to)}
        pickerDate={toDate(leave.to) ?? earliest}
        minimumDate={earliest ?? today}
        onConfirmDate={setEnd}
      />
      <DatePicker
        isVisible={isEndOpen}
        title={endLabel}
        date={earliest}
        minimumDate={earliest}
        onConfirm={setEnd}
        onClose={() => setIsEndOpen(false)}
      />
    </>
  );
}
