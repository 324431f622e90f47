import {
  compensationOf,
  type OvertimeFacts,
  overtimeRecord,
  overtimeReward,
} from '../../attendanceRequests/overtime.ts';
import { leaveAccountOf } from '../../leaves/balances.ts';
import { getPerson } from '../../people.ts';
import type { World } from '../../World.ts';
import { words } from '../../words.ts';
import { defineKind } from '../RequestKind.ts';
import type { ServiceRequest } from '../ServiceRequest.ts';

/** Overtime that is not paid becomes days off. */
function credit(world: World, { personId, facts }: ServiceRequest<OvertimeFacts>, sign: 1 | -1) {
  if (compensationOf(facts) !== 'time_off_in_lieu') return;
  const person = getPerson(world, personId);
  const { total_cost_of_hours } = overtimeReward(world, person, facts);
  leaveAccountOf(world, person).toilDays += sign * total_cost_of_hours;
}

export const overtime = defineKind<OvertimeFacts>({
  type: 'OvertimeRequest',
  name: words('Overtime', 'عمل إضافي'),
  period: ({ facts }) => {
    const dates = facts.days.map(({ date }) => date).sort();
    return { from: dates[0] ?? '', to: dates.at(-1) ?? '' };
  },
  record: overtimeRecord,
  onApproved: (world, request) => credit(world, request, 1),
  onCancelled: (world, request) => {
    if (request.approvedAt) credit(world, request, -1);
  },
});
