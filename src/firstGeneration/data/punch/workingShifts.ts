import { convertTimeStringToMinutes, MINUTES_IN_DAY } from '@/utils/shiftTimes';

type Time = string | null | undefined;

/** What is read of a shift: the service's clock texts, "09:05 AM". */
type Shift = {
  shift_start_time?: Time;
  shift_end_time?: Time;
  clocking_in_start_time?: Time;
  clocking_in_end_time?: Time;
  clocking_out_start_time?: Time;
  clocking_out_end_time?: Time;
  in_time?: Time;
  out_time?: Time;
};

function holds(start: Time, end: Time, minute: number): boolean {
  if (!start || !end) return false;
  const from = convertTimeStringToMinutes(start);
  const to = convertTimeStringToMinutes(end);
  return from <= to ? from <= minute && minute <= to : minute >= from || minute <= to;
}

/** Whether the shift or one of its windows for punching holds this minute of the day. */
export const isEmployeeShiftActiveAtMinute = (shift: Shift, minute: number): boolean =>
  holds(shift.shift_start_time, shift.shift_end_time, minute) ||
  holds(shift.clocking_in_start_time, shift.clocking_in_end_time, minute) ||
  holds(shift.clocking_out_start_time, shift.clocking_out_end_time, minute);

/** Of a day with two shifts; where neither or both could be meant, it is the first. */
export function isOnFirstShiftAtTime(shifts: readonly Shift[] | null | undefined, time: string) {
  const [first, second] = shifts ?? [];
  if (!first || !second) return true;
  const minute = convertTimeStringToMinutes(time);
  return (
    isEmployeeShiftActiveAtMinute(first, minute) || !isEmployeeShiftActiveAtMinute(second, minute)
  );
}

/** Only a shift that passes midnight itself can be worked past midnight. */
function countWorked({ shift_start_time, shift_end_time }: Shift, from: number, to: number) {
  const passesMidnight =
    convertTimeStringToMinutes(shift_end_time) < convertTimeStringToMinutes(shift_start_time);
  return to < from && passesMidnight ? to - from + MINUTES_IN_DAY : to - from;
}

/** Minutes worked today, up to now where nobody has punched out. Negative for a punch still ahead. */
export function getActualTimeWorked(
  shifts: readonly Shift[] | null | undefined,
  clock = new Date(),
): number {
  const now = clock.getHours() * 60 + clock.getMinutes();
  const isOnly = shifts?.length === 1;
  return (shifts ?? []).reduce((total, shift) => {
    const from = convertTimeStringToMinutes(shift.in_time);
    if (from === 0) return total;
    // The only shift of a day may be gone on with after a punch out.
    const isOver = shift.out_time && !isOnly;
    return (
      total + countWorked(shift, from, isOver ? convertTimeStringToMinutes(shift.out_time) : now)
    );
  }, 0);
}

type Day = {
  employee_shifts?: readonly Shift[] | null;
  total_actual_work_duration?: number | null;
};

/**
 * What the attendance card says of a day. The service counts a shift once it is over: during a second
 * one its total would stand still. A shift that was left without a punch out ended as planned.
 */
export function getWorkedToday(
  { employee_shifts, total_actual_work_duration }: Day,
  clock?: Date,
): number {
  const shifts = employee_shifts ?? [];
  const last = shifts.findLast(({ in_time }) => in_time);
  const isCounting = shifts.length > 1 && last !== undefined && !last.out_time;
  if (total_actual_work_duration && !isCounting) return total_actual_work_duration;
  const ended = shifts.map((shift) =>
    shift === last || shift.out_time ? shift : { ...shift, out_time: shift.shift_end_time },
  );
  return getActualTimeWorked(ended, clock);
}
