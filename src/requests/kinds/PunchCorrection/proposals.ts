/*
 * Turns a time from the wheel or a recorded punch into a proposal with the full moment that is
 * sent to the service. The day offset connects the steps: it is worked out first, by
 * `getPunchOffset` for a punch, and then passed to the propose functions, which write the date
 * from it.
 */
import dayjs from 'dayjs';
import type { AttendanceLog } from '@/data/attendance/AttendanceLog';
import type { Translate } from '@/i18n/i18n';
import { formatInEnglish, readDay } from '@/utils/dateFormats';
import { showDay } from '../../form/formDays';
import type { DayOffset, Proposal, Side } from './CorrectionValues';
import { type Arrival, getDayOffset, isNightShift, type ShiftTimes } from './timeWindows';

export const showTime = (time: Date) => formatInEnglish(time, 'hh:mm A');

/**
 * For example, "2026-03-10" with the offset 1 becomes "11 March, 2026".
 */
const writeDay = (day: string, dayOffset: DayOffset) =>
  showDay(dayjs(day).add(dayOffset, 'day').format());

/** Marks a punch that isn't on the day of its shift. */
export function getDayMark(t: Translate, day: string, dayOffset: DayOffset): string | undefined {
  if (dayOffset === 0) return undefined;
  if (dayOffset === 1) return t('next_day');
  return t('previous_day', { date: dayjs(day).subtract(1, 'day').format('DD MMM') });
}

export function proposeTime(t: Translate, day: string, time: Date, dayOffset: DayOffset): Proposal {
  const text = showTime(time);
  return {
    time: text,
    moment: `${writeDay(day, dayOffset)} ${text}`,
    logId: null,
    dayOffset,
    reporting_method: 'manual',
    reporting_method_i18n: t('manual_entry'),
  };
}

/** Proposes another recorded punch of the day instead of a time. */
export function proposePunch(day: string, punch: AttendanceLog, dayOffset: DayOffset): Proposal {
  const { id, punch_time: time } = punch;
  // The punch's own date takes precedence; the offset only fills in for a missing one. Without a
  // time the moment stays empty, which the form reports as a missing time.
  const date = punch.date || writeDay(day, dayOffset);
  return {
    time: time ?? '',
    moment: time ? `${date} ${time}` : '',
    logId: id,
    dayOffset,
    reporting_method: punch.reporting_method || 'manual',
    reporting_method_i18n: punch.reporting_method_i18n,
  };
}

type Place = { day: string; side: Side; arrival: Arrival; shift?: ShiftTimes | null };

/** The punches of a shift that passes midnight are on two days, and may come without a date. */
export function getPunchOffset(
  { date, punch_time: time }: AttendanceLog,
  { day, side, arrival, shift }: Place,
): DayOffset {
  // The sign limits the difference to -1, 0 or 1. For the day "2026-03-10", a punch of "09 March,
  // 2026" gives -1.
  if (date) return Math.sign(readDay(date).startOf('day').diff(day, 'day')) as DayOffset;
  const offset = time && time !== arrival.time ? getDayOffset(side, arrival, time, shift) : 0;
  // Only a night shift reaches the next day. In a shift from 08:30 AM, a punch at 08:55 AM before
  // an arrival at 09:00 AM is therefore kept on the same day.
  return offset === 1 && !isNightShift(shift) ? 0 : offset;
}
