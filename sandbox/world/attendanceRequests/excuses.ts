/*
 * Works out how long an excuse lasts, what it would change in the attendance of its day and how
 * much of the person's limits is left. The length is kept in the facts as `minutes`, and the
 * record, the preview of an approval and the limits all read it from there, so they agree with
 * each other even if the punches change later. Delay and shortage, in contrast, are measured
 * afresh from the shift on each call.
 */
import { findShift, today } from '../attendance.ts';
import { measure, workedShift } from '../attendanceRecords.ts';
import { type Day, daysBetween, parseClockText, toLongDay } from '../days.ts';
import { getPerson, type Person } from '../people.ts';
import { isStanding, requestsOf } from '../requests/requestStore.ts';
import type { ServiceRequest } from '../requests/ServiceRequest.ts';
import type { World } from '../World.ts';
import { type Words, words } from '../words.ts';
import { attendancePolicyOf } from './policies.ts';

export type ExcuseFacts = {
  date: Day;
  excuse_type: string;
  reason_type: 'personal' | 'business';
  shiftId: number | null;
  minutes: number;
  from_time: string;
  to_time: string;
};

export const EXCUSE_TYPES: Record<string, Words> = {
  late_arrival: words('Late arrival', 'تأخر في الحضور'),
  early_departure: words('Early departure', 'خروج مبكر'),
  middle_of_day: words('Middle of the day', 'منتصف اليوم'),
  full_day: words('Full day', 'يوم كامل'),
};
const REASON_TYPES = { personal: words('Personal', 'شخصي'), business: words('Business', 'عمل') };

export type ExcuseRequest = ServiceRequest<ExcuseFacts>;

/** How long somebody was away, as typed or as the clock recorded it. */
export function excusedMinutes(
  world: World,
  person: Person,
  facts: Omit<ExcuseFacts, 'minutes'>,
  typed?: string,
): number {
  // A typed length wins over the times. Empty text counts as not typed, whereas "0" is taken as
  // zero minutes.
  if (typed) return Number(typed);
  const from = parseClockText(facts.from_time);
  const to = parseClockText(facts.to_time);
  // Adding a day before the remainder keeps spans over midnight positive: 11:00 PM to 1:00 AM is
  // 60 - 1380 + 1440 = 120 minutes. Equal times give 0. The comparison with undefined matters
  // because midnight itself parses to 0.
  if (from !== undefined && to !== undefined) return (to - from + 1440) % 1440;
  // Without two readable times the length comes from the shift: the delay for a late arrival, the
  // shortage for an early departure and the scheduled time for the other types. A day without a
  // shift has nothing to measure and gives 0.
  const shift = findShift(world, person, facts.date, facts.shiftId);
  if (!shift) return 0;
  const { delay, shortage, scheduled } = measure(world, person, shift);
  if (facts.excuse_type === 'late_arrival') return delay;
  return facts.excuse_type === 'early_departure' ? shortage : scheduled;
}

/**
 * Builds the shown record. An excuse type without words of its own is shown as its bare code, and
 * a day without a shift has a null `employee_shift`.
 */
export function excuseRecord(world: World, { personId, facts }: ExcuseRequest) {
  const person = getPerson(world, personId);
  const shift = findShift(world, person, facts.date, facts.shiftId);
  return {
    date: facts.date,
    excuse_type: facts.excuse_type,
    excuse_type_i18n: EXCUSE_TYPES[facts.excuse_type] ?? facts.excuse_type,
    reason_type: facts.reason_type,
    reason_type_i18n: REASON_TYPES[facts.reason_type],
    excuse_time: facts.minutes,
    from_time: facts.from_time,
    to_time: facts.to_time,
    employee_shift: shift ? workedShift(world, person, shift) : null,
    tasks: [],
  };
}

/** How an approval would change the attendance record of the day. */
export function recordChanges(world: World, { personId, facts }: ExcuseRequest) {
  const person = getPerson(world, personId);
  const shift = findShift(world, person, facts.date, facts.shiftId);
  // Without a shift there is no record to change, and callers must expect null.
  if (!shift) return null;
  const { delay, shortage } = measure(world, person, shift);
  const { allowedDelay } = shift.plan;
  // Just the allowance that belongs to the type of the excuse grows; an excuse for the middle of
  // the day or a full day leaves both as they are.
  const excused = (type: string) => (facts.excuse_type === type ? facts.minutes : 0);
  // Delay counts from where the allowed delay ends, shortage counts in full. A delay of 40 with 15
  // allowed and a shortage of 30 make 25 + 30 = 55 minutes missed; an excuse of 30 leaves 25, so
  // the status stays incomplete. An excuse longer than the missed time leaves 0 and makes it
  // present.
  const missed = Math.max(0, delay - allowedDelay) + shortage;
  const left = Math.max(0, missed - facts.minutes);
  const status = (minutes: number) =>
    minutes > 0 ? words('Incomplete', 'غير مكتمل') : words('Present', 'حاضر');
  return {
    status_i18n: { from: status(missed), to: status(left) },
    allowed_delay: { from: allowedDelay, to: allowedDelay + excused('late_arrival') },
    allowed_shortage: { from: 0, to: excused('early_departure') },
    deductable: { from: missed, to: left },
  };
}

/** What is left of the month's and the day's excuses, without the request that is being changed. */
export function excuseLimits(
  world: World,
  person: Person,
  { date, reason_type }: Pick<ExcuseFacts, 'date' | 'reason_type'>,
  except?: number,
) {
  const policy = attendancePolicyOf(world, person);
  const counted = requestsOf<ExcuseFacts>(world, person, 'ExcuseRequest').filter(
    (request) => request.id !== except && isStanding(request),
  );
  // The first seven characters are year and month, so the month is that of the excused date, not
  // of the sending. Personal and business excuses share these limits.
  const ofMonth = counted.filter(({ facts }) => facts.date.slice(0, 7) === date.slice(0, 7));
  const ofDay = counted.filter(({ facts }) => facts.date === date);
  // Sums in minutes and divides once at the end: 90 and 30 minutes are 2 hours.
  const hours = (requests: ExcuseRequest[]) =>
    requests.reduce((sum, { facts }) => sum + facts.minutes, 0) / 60;
  // A null limit gives 0 here, so readers must look at the matching `_enabled` flag before they
  // take 0 as used up.
  const left = (limit: number | null, used: number) => Math.max(0, (limit ?? 0) - used);
  // Unlike the other limits, the window depends on the reason: on 10 March, 9 March has 7 - 1 = 6
  // days left for a personal excuse and 14 - 1 = 13 for business, by the default policy.
  const window = policy.excuseWindowDays[reason_type];
  return {
    date: toLongDay(date),
    requests_count_limit_enabled: policy.excusesPerMonth !== null,
    monthly_requests_count_limit: policy.excusesPerMonth ?? 0,
    remaining_requests_count: left(policy.excusesPerMonth, ofMonth.length),
    requests_hour_limit_enabled: policy.excuseHoursPerMonth !== null,
    monthly_requests_hour_limit: policy.excuseHoursPerMonth ?? 0,
    remaining_hours: left(policy.excuseHoursPerMonth, hours(ofMonth)),
    requests_daily_hour_limit_enabled: policy.excuseHoursPerDay !== null,
    daily_requests_hour_limit: policy.excuseHoursPerDay ?? 0,
    remaining_daily_hours: left(policy.excuseHoursPerDay, hours(ofDay)),
    submission_window_limit_enabled: window !== null,
    submission_window_days_limit: window ?? 0,
    remaining_window_days_limit: left(window, Math.max(0, daysBetween(date, today(world)))),
    existing_excuse_request: ofDay.map(({ status }) => ({ status })),
  };
}
