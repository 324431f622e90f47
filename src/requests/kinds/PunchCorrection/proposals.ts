import dayjs from 'dayjs';
import type { AttendanceLog } from '@/data/attendance/AttendanceLog';
import type { Translate } from '@/i18n/i18n';
import { formatInEnglish, readDay } from '@/utils/dateFormats';
import { showDay } from '../../form/formDays';
import type { Proposal } from './CorrectionValues';

export const showTime = (time: Date) => formatInEnglish(time, 'hh:mm A');

export function proposeTime(t: Translate, day: string, time: Date, isNextDay: boolean): Proposal {
  const text = showTime(time);
  const date = showDay(
    dayjs(day)
      .add(isNextDay ? 1 : 0, 'day')
      .format(),
  );
  return {
    time: text,
    moment: `${date} ${text}`,
    logId: null,
    isNextDay,
    reporting_method: 'manual',
    reporting_method_i18n: t('manual_entry'),
  };
}

/** Another of the day's punches in the place of the recorded one. */
export function proposePunch(day: string, punch: AttendanceLog): Proposal {
  const { id, punch_time: time } = punch;
  // Some punches don't say their day: they count for the one that is corrected.
  const date = punch.date || showDay(day);
  return {
    time: time ?? '',
    moment: time ? `${date} ${time}` : '',
    logId: id,
    isNextDay: isPunchOnNextDay(day, punch),
    reporting_method: punch.reporting_method || 'manual',
    reporting_method_i18n: punch.reporting_method_i18n,
  };
}

/** Shifts that pass midnight have punches of two days. */
export const isPunchOnNextDay = (day: string, { date }: AttendanceLog) =>
  !!date && readDay(date).isAfter(day, 'day');
