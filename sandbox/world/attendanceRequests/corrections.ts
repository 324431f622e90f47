/*
 * Turns requests to correct a punch into the records that are shown for them, and works out how
 * many more may be sent. Times arrive as text, are held as instants in the facts of a request, and
 * become clock text again when the record is built. The limits are computed from the stored
 * requests on each call, so no counter has to be kept in step with them.
 */
import { findShift, offsetOf, today, workDay } from '../attendance.ts';
import { logRecord, workedShift } from '../attendanceRecords.ts';
import {
  addDays,
  type Day,
  daysBetween,
  instantOf,
  minuteAt,
  parseClockText,
  parseDay,
  toClockText,
} from '../days.ts';
import { getPerson, type Person } from '../people.ts';
import { refuse } from '../Refusal.ts';
import { isStanding, requestsOf } from '../requests/requestStore.ts';
import type { ServiceRequest } from '../requests/ServiceRequest.ts';
import type { World } from '../World.ts';
import { type Words, words } from '../words.ts';
import { attendancePolicyOf } from './policies.ts';

/**
 * The day, shift and punches that a correction is about. `date` is the day that the shift belongs
 * to, which at night may be the day before the punch itself.
 */
export type CorrectionFacts = {
  date: Day;
  shiftId: number | null;
  /** Instants; null leaves a punch as it is. */
  in: number | null;
  out: number | null;
  /** Ids of the recorded punches that were chosen; none for times that were entered. */
  punchIds?: { in?: number | null | undefined; out?: number | null | undefined };
  justification: string | null;
};

export type CorrectionRequest = ServiceRequest<CorrectionFacts>;

/**
 * The keys are the codes that requests carry as their reason. A code added here also joins
 * `CORRECTION_REASONS`, in the same order.
 */
const REASONS: Record<string, Words> = {
  forgot_to_punch: words('Forgot to punch', 'نسيت تسجيل البصمة'),
  problem_with_mobile_app: words('Problem with the app', 'مشكلة في التطبيق'),
  problem_with_biometric_device: words('Problem with the reader', 'مشكلة في جهاز البصمة'),
  internet_issue: words('No internet', 'مشكلة في الإنترنت'),
  worked_remotely: words('Worked remotely', 'عملت عن بُعد'),
  switched_shifts_with_another_employee: words('Switched shifts', 'تبديل مناوبة مع زميل'),
  worked_overtime_past_clock_out_time: words('Worked longer', 'عملت بعد وقت الخروج'),
  visited_an_external_site: words('Visited a site', 'زيارة موقع خارجي'),
  other: words('Other', 'أخرى'),
};
export const CORRECTION_REASONS = Object.keys(REASONS);

/**
 * Reads "10 March, 2026 09:05 AM"; the time must belong to the day or, at night, to the next one.
 * Before a shift from midnight, people may come on the evening before: `earliest` is then a negative
 * minute of the day.
 */
export function readPunchTime(
  text: string | null | undefined,
  date: Day,
  earliest = 0,
): number | null {
  // Missing or empty text is no error: it gives null, which leaves the punch as it is.
  if (!text) return null;
  // Text of another shape leaves both parts empty; these do not parse, so it is refused below like
  // a time of the wrong day.
  const [, dayText = '', clock = ''] = /^(.*) (\d{1,2}:\d{2} [AP]M)$/.exec(text) ?? [];
  const day = parseDay(dayText);
  const minute = parseClockText(clock);
  // The evening before is measured as a negative minute. With `earliest` at -120, 10:30 PM is 1350
  // - 1440 = -90 and passes, while 9:30 PM is -150 and does not. With the default of 0 no time of
  // the day before passes, as 11:59 PM is already -1.
  const isInTime =
    day === date ||
    day === addDays(date, 1) ||
    (day === addDays(date, -1) && minute !== undefined && minute - 1440 >= earliest);
  if (!day || minute === undefined || !isInTime) {
    refuse(words('This time does not belong to the day.', 'هذا الوقت لا يتبع لهذا اليوم.'));
  }
  return instantOf(day, minute);
}

export function correctionRecord(world: World, request: CorrectionRequest) {
  const { facts, personId, reason } = request;
  const person = getPerson(world, personId);
  const shift = findShift(world, person, facts.date, facts.shiftId);
  // Shows an instant by the clock of the shift's place. Without a shift the offset is undefined,
  // and `minuteAt` falls back to Riyadh's. The text has no date, so a punch after midnight looks
  // like one of the early morning.
  const timeOf = (at: number | null) =>
    at === null ? null : toClockText(minuteAt(at, shift && offsetOf(world, person, shift.plan)));
  const { logs } = workDay(world, person, facts.date);
  // Finds the recorded punch that was chosen, among the logs of that day. Times that were entered
  // have no id to match and give null.
  const logOf = (type: 'in' | 'out') => {
    const log = logs.find(({ id }) => id === facts.punchIds?.[type]);
    return log ? logRecord(world, person, log) : null;
  };
  const record = shift ? workedShift(world, person, shift) : null;
  return {
    date: facts.date,
    in_time: timeOf(facts.in),
    out_time: timeOf(facts.out),
    in_time_log: logOf('in'),
    out_time_log: logOf('out'),
    justification: facts.justification,
    employee_shift: record,
    reason_i18n: REASONS[String(reason)] ?? reason,
  };
}

/**
 * Counts the requests that still stand, by the day they correct and not by the day they were sent.
 * `except` leaves out a request that is being changed, which would otherwise use up its own limit.
 */
export function correctionLimits(world: World, person: Person, date: Day, except?: number) {
  const policy = attendancePolicyOf(world, person);
  const counted = requestsOf<CorrectionFacts>(world, person, 'MissingPunchRequest').filter(
    (request) => request.id !== except && isStanding(request),
  );
  const ofMonth = counted.filter(({ facts }) => facts.date.slice(0, 7) === date.slice(0, 7));
  // A limit that is off reports 0 left, just like one that is used up; the `_enabled` flags tell
  // the two apart. The result never falls below 0, even when more was used than the limit now
  // allows.
  const left = (limit: number | null, used: number) => Math.max(0, (limit ?? 0) - used);
  // The window shrinks with each day since the date: with 14 days, 9 March has 13 left on 10
  // March. A date in the future counts as 0 days ago and keeps the whole window.
  const window = policy.correctionWindowDays;
  return {
    existing_missing_punch_request: counted
      .filter(({ facts }) => facts.date === date)
      .map(({ status }) => ({ status })),
    request_count_limit_enabled: policy.correctionsPerMonth !== null,
    request_count_monthly_limit: policy.correctionsPerMonth ?? 0,
    remaining_requests_count: left(policy.correctionsPerMonth, ofMonth.length),
    submission_window_limit_enabled: window !== null,
    submission_window_days_limit: window ?? 0,
    remaining_window_days_limit: left(window, Math.max(0, daysBetween(date, today(world)))),
  };
}
