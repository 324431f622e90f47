import { isMorningShift, isNightShift } from './peakHours';

/** The fields that are read here of a day's attendance record. */
type DayFacts = {
  employee_shifts?: readonly { open_shift_type?: string | null }[] | null;
  is_day_off?: boolean | null;
  is_holiday?: boolean | null;
  is_on_leave?: boolean | null;
  is_excused?: boolean | null;
  in_punch?: unknown;
  out_punch?: unknown;
};

type DayList = readonly DayFacts[] | null | undefined;

/**
 * Whether the day's shifts are open, that is without a fixed time to come. The day must have
 * shifts.
 */
export function isOpenShift(day: DayFacts | undefined): boolean {
  const shifts = day?.employee_shifts ?? [];
  if (shifts.length === 1) return Boolean(shifts[0]?.open_shift_type);
  // With several shifts the service sends a flag as text here, not a type.
  return shifts.slice(0, 2).some((shift) => shift.open_shift_type === 'true');
}

/** Whether the employee has no fixed working hours on this day. */
export function checkIsOpenShift(records: DayList): boolean {
  const day = records?.[0];
  if (!day?.employee_shifts?.length) return true;
  if (day.is_day_off || day.is_holiday || day.is_on_leave || day.is_excused) return true;
  return isOpenShift(day);
}

/** Whether the punch that is due at this hour has already been made. */
export function checkAlreadyPunchedInOrOut(records: DayList, hour = new Date().getHours()) {
  const hasIn = Boolean(records?.[0]?.in_punch);
  const hasOut = Boolean(records?.[0]?.out_punch);
  if (isMorningShift(hour)) return hasIn;
  return isNightShift(hour) ? hasOut : hasIn && hasOut;
}
