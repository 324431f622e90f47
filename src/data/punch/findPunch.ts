import { rememberPerson } from '@/core/session/forgetPerson';
import type { AttendanceDayRecord } from '@/data/attendance/AttendanceDayRecord';
import { wait } from '@/utils/wait';
import { fetchPunchRestriction } from './fetchPunchRestriction';

/** The service may take so many milliseconds until its records show a punch. */
export const LONGEST_WAIT = 40_000;
export const INTERVAL = 5000;

export type DayRecords = readonly AttendanceDayRecord[];

/**
 * Picks the fields that a punch changes. Durations are left out, because they change without a
 * punch.
 */
const describe = (records: DayRecords) =>
  JSON.stringify(
    records.map(({ in_time, out_time, punch_count, employee_shifts }) => [
      [in_time, out_time, punch_count],
      employee_shifts?.map((shift) => [
        shift.in_time,
        shift.out_time,
        shift.last_break_started_at,
        shift.out_time_log?.id,
      ]),
    ]),
  );

/**
 * Whether the day's records show a punch, or the start or end of a break, that `before` don't. After
 * a night in the background, `before` may be those of the previous day. Then only punches of the new
 * day are new: that of a running night shift is in both.
 */
export const hasNewPunch = (records: DayRecords, before: DayRecords) =>
  records[0]?.date === before[0]?.date
    ? describe(records) !== describe(before)
    : records.some(({ punch_count }) => Boolean(punch_count));

/**
 * Reloads the day's records until they show a punch, or the start or end of a break, that `before`
 * doesn't contain. Throws when the records can't be loaded.
 */
export async function findPunch(day: string, before: DayRecords): Promise<boolean> {
  const isStillHere = rememberPerson();
  const end = Date.now() + LONGEST_WAIT;
  for (;;) {
    const isLast = Date.now() >= end;
    const fresh = await fetchPunchRestriction(day).catch((failure) => {
      if (isLast) throw failure;
    });
    if (!isStillHere()) throw new Error('The person has signed out');
    if (fresh && hasNewPunch(fresh.shift_records, before)) return true;
    if (isLast) return false;
    await wait(INTERVAL);
  }
}
