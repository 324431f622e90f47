/*
 * Defines the overtime request and the reading of its form, which is exported along with the
 * fields for use by the preview. `readOvertime` turns the submitted days into minutes. If the
 * overtime is compensated with time off, approval adds to the person's `toilDays`, and cancelling
 * an approved request takes the same calculation off again.
 */
import { z } from 'zod';
import { dayText } from '../../../service/fields.ts';
import {
  compensationOf,
  listedOvertime,
  type OvertimeFacts,
  overtimeRecord,
  overtimeReward,
} from '../../attendanceRequests/overtime.ts';
import { leaveAccountOf } from '../../leaves/balances.ts';
import { getPerson } from '../../people.ts';
import { refuse } from '../../Refusal.ts';
import type { World } from '../../World.ts';
import { words } from '../../words.ts';
import { defineForm, defineKind } from '../RequestKind.ts';
import type { ServiceRequest } from '../ServiceRequest.ts';

/**
 * The pattern ensures that a duration splits into two numbers.
 */
const days = z.array(
  z.object({
    date: dayText,
    duration: z.string().regex(/^\d{1,2}:\d{2}$/),
    employee_shift_id: z.coerce.number().nullish(),
  }),
);

/** What the form and its preview have in common. */
export const overtimeFields = z.object({
  compensation: z.enum(['paid_overtime', 'time_off_in_lieu', '']),
  hour_rate: z.coerce.number().optional(),
  overtime_logs_attributes: days,
});

/**
 * Ids are positions counted from 1, so they are unique only within one request. A duration of
 * '2:30' becomes 2 * 60 + 30 = 150 minutes.
 */
export const readOvertime = (form: z.output<typeof overtimeFields>): OvertimeFacts => ({
  compensation: form.compensation,
  approvedCompensation: null,
  rate: form.hour_rate ?? null,
  days: form.overtime_logs_attributes.map(({ date, duration, employee_shift_id }, index) => {
    const [hours = 0, minutes = 0] = duration.split(':').map(Number);
    return {
      id: index + 1,
      date,
      minutes: hours * 60 + minutes,
      shiftId: employee_shift_id ?? null,
    };
  }),
});

/** Overtime that is not paid becomes days off. */
function credit(world: World, { personId, facts }: ServiceRequest<OvertimeFacts>, sign: 1 | -1) {
  // Any other compensation leaves the leave account alone.
  if (compensationOf(facts) !== 'time_off_in_lieu') return;
  const person = getPerson(world, personId);
  // Calculated anew on each call, not remembered from the approval, so a cancellation restores the
  // balance exactly only if the facts still give the same result.
  const { total_cost_of_hours } = overtimeReward(world, person, facts);
  leaveAccountOf(world, person).toilDays += sign * total_cost_of_hours;
}

export const overtime = defineKind<OvertimeFacts>({
  type: 'OvertimeRequest',
  name: words('Overtime', 'عمل إضافي'),
  form: defineForm({
    address: '/attendance/employees/:id/overtime_requests',
    changeAddress: '/attendance/overtime_requests/:requestId{[0-9]+}',
    root: 'overtime_request',
    fields: overtimeFields.extend({
      input_type: z.enum(['single', 'multiple']),
      overtime_logs_attributes: days.min(1),
    }),
    read: (_, __, form) => {
      const facts = readOvertime(form);
      // One day of '0:00' is enough to refuse the whole form.
      if (facts.days.some(({ minutes }) => minutes === 0)) {
        refuse(words('There is no overtime on this day.', 'لا يوجد عمل إضافي في هذا اليوم.'));
      }
      return facts;
    },
  }),
  // The days may come in any order, so they are sorted to find the first and the last.
  period: ({ facts }) => {
    const dates = facts.days.map(({ date }) => date).sort();
    return { from: dates[0] ?? '', to: dates.at(-1) ?? '' };
  },
  record: overtimeRecord,
  listed: ['total_cost_of_hours', 'hour_rate'],
  listedOnly: listedOvertime,
  onApproved: (world, request) => credit(world, request, 1),
  onCancelled: (world, request) => {
    // A request that was never approved added nothing, so there is nothing to take back.
    if (request.approvedAt) credit(world, request, -1);
  },
});
