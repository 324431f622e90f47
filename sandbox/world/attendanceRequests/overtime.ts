/*
 * Values overtime requests in money or in days off and builds their records. A request may cover
 * several days, each with its own shift; the minutes are summed over the days before the rate
 * applies. The time that was asked for is set against the overtime measured in the shifts, but the
 * reward follows from the requested time alone.
 */
import { findShift, type Shift } from '../attendance.ts';
import { measure, workedShift } from '../attendanceRecords.ts';
import type { Day } from '../days.ts';
import { eitherForm } from '../eitherForm.ts';
import { companyOf, getPerson, type Person } from '../people.ts';
import type { ServiceRequest } from '../requests/ServiceRequest.ts';
import type { World } from '../World.ts';
import { words } from '../words.ts';
import { attendancePolicyOf } from './policies.ts';

export type Compensation = 'paid_overtime' | 'time_off_in_lieu';

export type OvertimeFacts = {
  /** Empty: the approver chooses. */
  compensation: Compensation | '';
  approvedCompensation: Compensation | null;
  /** null: the policy's own. */
  rate: number | null;
  /**
   * One entry for each requested day. The shift is kept by id and looked up again whenever a
   * record is built, so its times and its measured overtime are current.
   */
  days: { id: number; date: Day; minutes: number; shiftId: number | null }[];
};

export type OvertimeRequest = ServiceRequest<OvertimeFacts>;

const COMPENSATIONS = {
  paid_overtime: words('Paid overtime', 'عمل إضافي مدفوع'),
  time_off_in_lieu: words('Time off in lieu', 'إجازة تعويضية'),
};

const minutesOf = ({ days }: Pick<OvertimeFacts, 'days'>) =>
  days.reduce((sum, { minutes }) => sum + minutes, 0);

/**
 * The approver's choice comes first, then the employee's, then paid overtime. The inner operator
 * has to be `||`, because an open choice is an empty string, which `??` would let through.
 */
export const compensationOf = ({ approvedCompensation, compensation }: OvertimeFacts) =>
  approvedCompensation ?? (compensation || 'paid_overtime');

/** Money for paid overtime, working days of eight hours for time off. */
export function overtimeReward(world: World, person: Person, facts: OvertimeFacts) {
  const { overtimeRate, hourlyWage } = attendancePolicyOf(world, person);
  // A rate of 0 in the request is kept; just null falls back to the policy.
  const rate = facts.rate ?? overtimeRate;
  const hours = (minutesOf(facts) / 60) * rate;
  const isPaid = compensationOf(facts) === 'paid_overtime';
  // 4 hours at a rate of 2 weigh 8 hours: with an hourly wage of 55 that is 440 in money, or 8 / 8
  // = 1 day off. The result is rounded to two decimals below, so one hour at 1.5 gives 0.19 days,
  // not 0.1875.
  const reward = isPaid ? hours * hourlyWage : hours / 8;
  return {
    hour_rate: rate,
    total_cost_of_hours: Math.round(reward * 100) / 100,
    currency: { code: companyOf(world, person).currency.code },
  };
}

/**
 * Minutes are padded and hours are not: 65 becomes "1:05".
 */
const writeHours = (minutes: number) =>
  `${Math.floor(minutes / 60)}:${String(minutes % 60).padStart(2, '0')}`;

export function overtimeRecord(world: World, { id: requestId, personId, facts }: OvertimeRequest) {
  const person = getPerson(world, personId);
  const shiftOf = (date: Day, shiftId: number | null) => findShift(world, person, date, shiftId);
  const timesOf = (shift: Shift) => {
    const { shift_start_time, shift_end_time } = workedShift(world, person, shift);
    return { shift_start_time, shift_end_time };
  };
  // A request without days has no first one; its `employee_shift` is then null and its sums are 0.
  const first = facts.days[0];
  const firstShift = first && shiftOf(first.date, first.shiftId);
  const requested = minutesOf(facts);
  // Adds up the overtime measured in the shift of each day. A day without a shift adds 0, so time
  // requested for it can make the request exceed what was worked. Equal totals do not count as
  // more.
  const worked = facts.days.reduce((sum, { date, shiftId }) => {
    const shift = shiftOf(date, shiftId);
    return sum + (shift ? measure(world, person, shift).overtime : 0);
  }, 0);
  const { hour_rate, total_cost_of_hours } = overtimeReward(world, person, facts);
  return {
    compensation: facts.compensation,
    approved_compensation: facts.approvedCompensation,
    compensation_i18n: facts.compensation ? COMPENSATIONS[facts.compensation] : null,
    compensation_reflection: facts.approvedCompensation
      ? COMPENSATIONS[facts.approvedCompensation]
      : null,
    hour_rate,
    total_cost_of_hours,
    total_requested_overtime: requested,
    requested_more_than_actual: requested > worked,
    extra_hours: worked,
    request_days: facts.days.map(({ id, date, minutes, shiftId }) => {
      const shift = shiftOf(date, shiftId);
      return {
        id,
        date,
        ...eitherForm(requestId, { duration: minutes }, { overtime_hours: writeHours(minutes) }),
        employee_shift: shift ? timesOf(shift) : null,
      };
    }),
    employee_shift: firstShift ? workedShift(world, person, firstShift) : null,
    tasks: [],
  };
}

/** Lists show the dates and the total time, not the time of each day. */
export const listedOvertime = (_: World, { facts }: OvertimeRequest) => ({
  duration: minutesOf(facts),
  request_days: facts.days.map(({ date }) => ({ date })),
});
