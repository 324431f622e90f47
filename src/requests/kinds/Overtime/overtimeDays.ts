import type { AttendanceDayRecord } from '@/data/attendance/AttendanceDayRecord';
import type { Translate } from '@/i18n/i18n';
import { durationByMinutes } from '@/utils/durations';
import { type ChosenShift, findShift, getShiftTitle } from '../../form/findShift';
import { toDay } from '../../form/formDays';
import type { OvertimeDayEntry } from './OvertimeValues';

/** A day that is being entered. */
export type DayDraft = ChosenShift & {
  date: string;
  /** null: the overtime that the clock has recorded. */
  duration: string | null;
};

export const EMPTY_DRAFT: DayDraft = { date: '', shiftId: null, shiftIndex: 0, duration: null };

/** Stands for a day's overtime apart from its shifts. */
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

/** What a draft comes to with the record of its day; without one, somebody has to say how long. */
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

/** Finds the shifts of stored days by their times, where the days named nothing else. */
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

/** A shift is listed once: a new entry takes the place of the changed one, or of the former one. */
export function putDay(
  days: readonly OvertimeDayEntry[],
  entry: OvertimeDayEntry,
  changed: OvertimeDayEntry = entry,
): OvertimeDayEntry[] {
  const place = days.findIndex((day) => isSameShift(day, changed));
  const list = place < 0 ? [...days, entry] : days.map((day, at) => (at === place ? entry : day));
  return list.filter((day) => day === entry || !isSameShift(day, entry));
}

/** Shifts of one date stand together, where the last of them was entered. */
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
