import dayjs from 'dayjs';
import type { AttendanceLog } from '@/data/attendance/AttendanceLog';
import type { Translate } from '@/i18n/i18n';
import { formatInEnglish, readDay } from '@/utils/dateFormats';
import { showDay } from '../../form/formDays';
import type { Proposal, Side } from './CorrectionValues';
import { isNightShift, isOnNextDay, type ShiftTimes } from './timeWindows';

export const showTime = (time: Date) => formatInEnglish(time, 'hh:mm A');

const writeDay = (day: string, isNextDay: boolean) =>
  showDay(
    dayjs(day)
      .add(isNextDay ? 1 : 0, 'day')
      .format(),
  );

export function proposeTime(t: Translate, day: string, time: Date, isNextDay: boolean): Proposal {
  const text = showTime(time);
  return {
    time: text,
    moment: `${writeDay(day, isNextDay)} ${text}`,
    logId: null,
    isNextDay,
    reporting_method: 'manual',
    reporting_method_i18n: t('manual_entry'),
  };
}

/** Proposes another recorded punch of the day instead of a time. */
export function proposePunch(day: string, punch: AttendanceLog, isNextDay: boolean): Proposal {
  const { id, punch_time: time } = punch;
  const date = punch.date || writeDay(day, isNextDay);
  return {
    time: time ?? '',
    moment: time ? `${date} ${time}` : '',
    logId: id,
    isNextDay,
    reporting_method: punch.reporting_method || 'manual',
    reporting_method_i18n: punch.reporting_method_i18n,
  };
}

type Place = { day: string; side: Side; arrival: string; shift?: ShiftTimes | null };

/** For night shifts, whose punches are on two days and may come without a date. */
export function isPunchOnNextDay(
  { date, punch_time: time }: AttendanceLog,
  { day, side, arrival, shift }: Place,
): boolean {
  if (date) return readDay(date).isAfter(day, 'day');
  return (
    isNightShift(shift) && !!time && time !== arrival && isOnNextDay(side, arrival, time, shift)
  );
}
