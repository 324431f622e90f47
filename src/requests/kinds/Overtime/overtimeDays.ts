import type { AttendanceDayRecord } from '@/data/attendance/AttendanceDayRecord';
import type { Translate } from '@/i18n/i18n';
import { durationByMinutes } from '@/utils/durations';
import { type ChosenShift, findShift, getShiftTitle } from '../../form/findShift';
import { toDay } from '../../form/formDays';
import type { OvertimeDayEntry } from './OvertimeValues';

/** A day that is being entered. */
export type DayDraft = ChosenShift & {
  date: string;
  /** null: the overtime in the attendance record. */
  duration: string | null;
};

export const EMPTY_DRAFT: DayDraft = { date: '', shiftId: null, shiftIndex: 0, duration: null };

/** Id for overtime of a day that belongs to none of its shifts. */
const UNSCHEDULED = -1;

export const toDraft = ({ date, duration, employee_shift_id }: OvertimeDayEntry): DayDraft => ({
  ...EMPTY_DRAFT,
  date,
  duration,
  shiftId: employee_shift_id ?? UNSCHEDULED,
});

export const showMinutes = (minutes: number | string | null | undefined): string =>
  durationByMinutes(minutes) || '00:00';

export function toMinutes(duration: string): number {
  const [hours = 0, minutes = 0] = duration.split(':').map(Number);
  return hours * 60 + minutes;
}

/** Completes a draft from the attendance record; without one, the duration has to be entered. */
export function getDraftEntry(
  t: Translate,
  draft: DayDraft,
  record: AttendanceDayRecord | undefined,
): OvertimeDayEntry {
  const { date, duration } = draft;
  const shift = draft.shiftId === UNSCHEDULED ? undefined : findShift(draft, record);
  const recorded = record && showMinutes((shift ?? record).actual_overtime ?? 0);
  return {
    date,
    duration: duration ?? recorded ?? '',
    shift_title: shift ? getShiftTitle(shift) : t('unscheduled'),
    employee_shift_id: shift?.id,
  };
}

/** Finds the shifts of stored days that have only the times of their shift. */
export const nameShifts = (
  days: readonly OvertimeDayEntry[],
  records: readonly AttendanceDayRecord[],
): OvertimeDayEntry[] =>
  days.map((day) => {
    const { isShiftGuessed, ...known } = day;
    const record = records.find(({ date }) => toDay(date) === day.date);
    const shift = record?.employee_shifts?.find((each) => getShiftTitle(each) === day.shift_title);
    return isShiftGuessed && shift ? { ...known, employee_shift_id: shift.id } : day;
  });

const isSameShift = (one: OvertimeDayEntry, other: OvertimeDayEntry) =>
  one.date === other.date &&
  (one.isShiftGuessed || other.isShiftGuessed
    ? one.shift_title === other.shift_title
    : one.employee_shift_id === other.employee_shift_id);

/** Replaces the edited entry, or adds a new one. A former entry for the same shift is removed. */
export function putDay(
  days: readonly OvertimeDayEntry[],
  entry: OvertimeDayEntry,
  changed: OvertimeDayEntry = entry,
): OvertimeDayEntry[] {
  const place = days.findIndex((day) => isSameShift(day, changed));
  const list = place < 0 ? [...days, entry] : days.map((day, at) => (at === place ? entry : day));
  return list.filter((day) => day === entry || !isSameShift(day, entry));
}

/** Groups shifts by date. A date has the place of its last entry. */
export function getDayRows(days: readonly OvertimeDayEntry[]) {
  const rows = new Map<string, OvertimeDayEntry[]>();
  for (const day of days) {
    const shifts = rows.get(day.date) ?? [];
    rows.delete(day.date);
    rows.set(day.date, [...shifts, day]);
  }
  return [...rows].map(([date, shifts]) => ({
    date,
    shifts,
    duration: showMinutes(shifts.reduce((sum, { duration }) => sum + toMinutes(duration), 0)),
  }));
}
