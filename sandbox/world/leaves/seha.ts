/*
 * Plays the health service that checks a leave's report. Submitting only stores the report's
 * number and the time of the attempt; no timer runs. Each read derives the state from these two
 * and the world's clock. Both paths count attempts through recentAttempts, so the limit that is
 * shown is the one that is enforced.
 */
import { now, nowText } from '../clock.ts';
import { addDays } from '../days.ts';
import { getPerson } from '../people.ts';
import { Refusal } from '../Refusal.ts';
import { type World, worldState } from '../World.ts';
import { words } from '../words.ts';
import type { LeaveRequest } from './balances.ts';
import { getLeaveType } from './leaveTypes.ts';

const HOUR = 3_600_000;
const ATTEMPTS_AN_HOUR = 15;
/** How long the health service takes to look a report up. */
const CHECK_TIME = 2_000;

/** The last digit of a report's number decides what the health service finds. */
const OUTCOMES: Record<string, string> = {
  7: 'seha_mismatch',
  6: 'not_found',
  5: 'canceled',
  4: 'in_progress',
  3: 'error',
};

/**
 * Times of the attempts in milliseconds by request id, the oldest first.
 */
const getAttempts = worldState(() => new Map<number, number[]>());

/**
 * The hour slides: each attempt stops counting 60 minutes after it was made.
 */
const recentAttempts = (world: World, requestId: number) =>
  (getAttempts(world).get(requestId) ?? []).filter((at) => at > now(world) - HOUR);

/**
 * The oldest attempt that still counts is the first to lapse and free a place: made at 10:00, it
 * does so at 11:00.
 */
const resetTime = (attempts: number[]) => new Date((attempts[0] ?? 0) + HOUR).toISOString();

export function submitSehaId(world: World, request: LeaveRequest, sehaId: string) {
  const attempts = recentAttempts(world, request.id);
  if (attempts.length >= ATTEMPTS_AN_HOUR) {
    const message = words('Too many attempts. Try again later.', 'محاولات كثيرة. حاول لاحقًا.');
    const data = { retry_after: resetTime(attempts) };
    throw new Refusal(429, { error: 'rate_limited', message, data });
  }
  // Writing back the filtered list drops lapsed attempts. A refused attempt has thrown before this
  // line, so it doesn't lengthen the wait.
  getAttempts(world).set(request.id, [...attempts, now(world)]);
  request.facts.sehaId = sehaId;
}

/** The state of a sick leave's report; nothing for leaves that need none. */
export function sehaRecord(world: World, { id, personId, facts }: LeaveRequest) {
  const type = getLeaveType(facts.typeId);
  if (!['sick', 'maternity', 'paternity'].includes(type.key)) return {};
  const attempts = recentAttempts(world, id);
  const { identityNumber, department, nationality } = getPerson(world, personId);
  const common = {
    seha_verification_rate_limit: {
      exceeded: attempts.length >= ATTEMPTS_AN_HOUR,
      resets_at: attempts.length >= ATTEMPTS_AN_HOUR ? resetTime(attempts) : null,
    },
    seha_beneficiary_id_error: null,
    employee_info: {
      identification_info: { document_number: identityNumber },
      employee: {
        department: { name_i18n: department },
        is_saudi_national: nationality === 'Saudi',
      },
    },
  };
  if (!facts.sehaId) return { ...common, seha_verification_status: 'not_submitted' };
  // Once the latest attempt is over an hour old the list is empty; 0 then takes its place and the
  // check counts as finished.
  const isChecking = now(world) - (attempts.at(-1) ?? 0) < CHECK_TIME;
  // A number ending in 5 is canceled; one whose last character has no entry, such as 1, is
  // verified.
  const found = OUTCOMES[facts.sehaId.at(-1) ?? ''] ?? 'seha_verified';
  const status = isChecking ? 'pending' : found;
  const hasReport = ['seha_verified', 'seha_mismatch'].includes(status);
  const checked = { checked_at: nowText(world) };
  // A mismatch shows the leave three days early: 10 to 12 May becomes 7 to 9 May, and dates_match
  // turns false.
  const deviation = status === 'seha_mismatch' ? -3 : 0;
  return {
    ...common,
    seha_verification_status: status,
    seha_verification_details: hasReport
      ? {
          sick_leave_id: facts.sehaId,
          leave_type: type.name,
          leave_dates: { from: addDays(facts.from, deviation), to: addDays(facts.to, deviation) },
          leave_duration: facts.days,
          facility_name: words('King Fahad Medical City', 'مدينة الملك فهد الطبية'),
          dates_match: deviation === 0,
          leave_type_match: true,
          ...checked,
        }
      : isChecking
        ? null
        : checked,
  };
}
