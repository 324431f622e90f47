import type { AttendanceDayRecord, EmployeeShift } from '@/data/attendance/AttendanceDayRecord';
import type { AttendanceLog } from '@/data/attendance/AttendanceLog';
import { findShift } from '../../form/findShift';
import type { CorrectionValues, Side } from './CorrectionValues';

/** A recorded punch; `isOff` marks a late arrival or an early departure. */
export type RecordedPunch = { time?: string | null; log?: AttendanceLog | null; isOff: boolean };

/** On a day off, the punches are those of the day itself, and none counts as late or early. */
function getShiftPunches(
  day: AttendanceDayRecord | undefined,
  shift: EmployeeShift | undefined,
): Record<Side, RecordedPunch> {
  const isWorkday = shift && !day?.is_day_off;
  const source = isWorkday ? shift : day;
  return {
    in: {
      time: source?.in_time,
      log: source?.in_time_log,
      isOff: !!isWorkday && !!shift.delay,
    },
    out: {
      time: source?.out_time,
      log: source?.out_time_log,
      isOff: !!isWorkday && !!shift.shortage,
    },
  };
}

export const isRecorded = ({ time, log }: RecordedPunch) => !!time || !!log?.punch_time;

/**
 * The recorded punches of the shift. If it is the only one, missing punches are taken from the day.
 */
export function getRecordedPunches(
  day: AttendanceDayRecord | undefined,
  shift: EmployeeShift | undefined,
): Record<Side, RecordedPunch> {
  const punches = getShiftPunches(day, shift);
  // With several shifts, the times of the day may belong to another one.
  if ((day?.employee_shifts?.length ?? 0) > 1) return punches;
  const ofDay = getShiftPunches(day, undefined);
  return {
    in: isRecorded(punches.in) ? punches.in : ofDay.in,
    out: isRecorded(punches.out) ? punches.out : ofDay.out,
  };
}

/** A punch-out can be corrected once the shift has ended; also when the service doesn't say. */
export const canCorrectOut = (shift: EmployeeShift | undefined) =>
  shift?.is_shift_got_ended !== false;

/** Which punches are to be corrected: as chosen, otherwise those that the shift lacks. */
export function getOpenSides(
  { isInOpen, isOutOpen }: CorrectionValues,
  day: AttendanceDayRecord | undefined,
  shift: EmployeeShift | undefined,
): Record<Side, boolean> {
  const punches = getShiftPunches(day, shift);
  return {
    in: isInOpen ?? !isRecorded(punches.in),
    out: canCorrectOut(shift) && (isOutOpen ?? !isRecorded(punches.out)),
  };
}

/** The correction as it will be filed: for the loaded day, without what is not to be corrected. */
export function getFiledCorrection(
  correction: CorrectionValues,
  day: AttendanceDayRecord | undefined,
): CorrectionValues {
  const shift = findShift(correction, day);
  const isOpen = getOpenSides(correction, day, shift);
  return {
    ...correction,
    recordId: day?.id ?? null,
    shiftId: shift?.id ?? null,
    in: isOpen.in ? correction.in : null,
    out: isOpen.out ? correction.out : null,
  };
}
