import type { Dayjs } from 'dayjs';
import type { AttendanceDayRecord, EmployeeShift } from '@/data/attendance/AttendanceDayRecord';
import { isOnFirstShiftAtTime } from '@/data/attendance/shiftAtTime';
import { formatInEnglish } from '@/utils/dateFormats';
import {
  convertTimeStringToMinutes,
  getShiftDurationInMinutes,
  MINUTES_IN_DAY,
} from '@/utils/shiftTimes';
import { checkAlreadyPunchedInOrOut } from './attendanceDay';
import { isNightShift } from './peakHours';

export type DuePunch = {
  /** The shift that is running, or the next one to punch for. */
  shift?: EmployeeShift;
  /**
   * The punch that is due now has already been made: the punch in (`isIn`) or the punch out
   * (`isOut`).
   */
  isIn: boolean;
  isOut: boolean;
};

function getDistance(minute: number, time: string | null | undefined): number {
  const distance = Math.abs(minute - convertTimeStringToMinutes(time));
  return Math.min(distance, MINUTES_IN_DAY - distance);
}

const LAST_HOUR = 60;

/** The employee is working, and the last hour of the shift hasn't begun. */
function isAtWork({ in_time, out_time, shift_end_time }: EmployeeShift, minute: number): boolean {
  if (!in_time || out_time) return false;
  const start = convertTimeStringToMinutes(in_time);
  const end = convertTimeStringToMinutes(shift_end_time);
  const left = getShiftDurationInMinutes(start, end) - getShiftDurationInMinutes(start, minute);
  return left > LAST_HOUR;
}

/**
 * The punch in is due while the shift's start is nearer than its end, afterwards the punch out. For
 * somebody who has punched in, the punch out is due only in the last hour.
 */
export function getDuePunch(day: AttendanceDayRecord | undefined, now: Dayjs): DuePunch {
  const shifts = day?.employee_shifts ?? [];
  const time = formatInEnglish(now, 'hh:mm A');
  const shift = isOnFirstShiftAtTime(shifts, time) ? shifts[0] : shifts[1];
  if (!shift) {
    const isDone = checkAlreadyPunchedInOrOut(day && [day], now.hour());
    const isEvening = isNightShift(now.hour());
    return { isIn: isDone && !isEvening, isOut: isDone && isEvening };
  }
  const minute = convertTimeStringToMinutes(time);
  const isWayIn =
    getDistance(minute, shift.shift_start_time) < getDistance(minute, shift.shift_end_time);
  return {
    shift,
    isIn: (isWayIn && Boolean(shift.in_time)) || isAtWork(shift, minute),
    isOut: !isWayIn && Boolean(shift.out_time),
  };
}
