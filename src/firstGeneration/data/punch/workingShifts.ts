import { isOnEveOfShift, type ShiftTimes } from '@/data/attendance/shiftAtTime';
import { convertTimeStringToMinutes, MINUTES_IN_DAY } from '@/utils/shiftTimes';

/**
 * Work passes midnight if the shift does, or if somebody has punched in before midnight for a shift
 * that begins then. Otherwise, a punch in that lies in the future comes from a clock that is behind.
 */
function countWorked(shift: ShiftTimes, from: number, to: number) {
  const passesMidnight =
    convertTimeStringToMinutes(shift.shift_end_time) <
      convertTimeStringToMinutes(shift.shift_start_time) ||
    (isOnEveOfShift(shift, from) && !isOnEveOfShift(shift, to));
  return to < from && passesMidnight ? to - from + MINUTES_IN_DAY : to - from;
}

/**
 * Minutes worked today. A shift without a punch out counts up to now. Negative for a punch in that
 * lies in the future.
 */
export function getActualTimeWorked(
  shifts: readonly ShiftTimes[] | null | undefined,
  clock = new Date(),
): number {
  const now = clock.getHours() * 60 + clock.getMinutes();
  const isOnly = shifts?.length === 1;
  return (shifts ?? []).reduce((total, shift) => {
    if (!shift.in_time) return total;
    const from = convertTimeStringToMinutes(shift.in_time);
    // When a day has only one shift, work may go on after a punch out.
    const isOver = shift.out_time && !isOnly;
    return (
      total + countWorked(shift, from, isOver ? convertTimeStringToMinutes(shift.out_time) : now)
    );
  }, 0);
}

type Day = {
  employee_shifts?: readonly ShiftTimes[] | null;
  total_actual_work_duration?: number | null;
};

/**
 * The worked minutes that the attendance card shows for a day. The service adds a shift to its
 * total only once it is over, so the total would stand still during a second shift. A shift without
 * a punch out then counts up to its planned end.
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
