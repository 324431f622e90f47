/*
 * Defines the request that reports a return from leave and, once approved, moves the end of that
 * leave. Its facts hold only the leave's id, so `record` and `listedOnly` look the leave up again
 * and show it as it stands at that moment. Approval changes two things that have to agree: the
 * facts of the leave and the absence made from it.
 */
import { getAbsences, removeAbsence } from '../../absences.ts';
import type { Day } from '../../days.ts';
import { addDays } from '../../days.ts';
import type { LeaveRequest } from '../../leaves/balances.ts';
import type { LeaveFacts } from '../../leaves/LeaveFacts.ts';
import { countDays } from '../../leaves/leavePreview.ts';
import { leaveTypeNames } from '../../leaves/leaveRecord.ts';
import type { World } from '../../World.ts';
import { words } from '../../words.ts';
import { defineKind } from '../RequestKind.ts';
import { findRequest } from '../requestStore.ts';

export type ResumptionFacts = {
  leaveId: number;
  returnDate: Day;
  isEarlyReturn: boolean;
};

const leaveOf = (world: World, { leaveId }: ResumptionFacts) =>
  findRequest(world, leaveId) as LeaveRequest;

const NAME = words('Return from leave', 'مباشرة العمل');

/** Changes the last day of a leave, and with it the balance. */
export const leaveResumption = defineKind<ResumptionFacts>({
  type: 'LeaveResumptionRequest',
  name: NAME,
  isOffered: () => false,
  record: (world, { facts }) => {
    const leave = leaveOf(world, facts);
    const { typeId, from, to, days } = leave.facts;
    const leave_type = { id: typeId, ...leaveTypeNames(typeId) };
    return {
      request_name_i18n: NAME,
      return_date: facts.returnDate,
      total_deducted_and_reserved_balance: days,
      from,
      to,
      leave_type,
      leave_request: { applied_days: days, leave_type },
    };
  },
  listed: ['return_date'],
  listedOnly: (world, { facts }) => {
    const { typeId, from, to } = leaveOf(world, facts).facts;
    const { name } = leaveTypeNames(typeId);
    return { leave_request: { from, to, leave_type: { name } } };
  },
  onApproved: (world, { facts }) => {
    const leave = leaveOf(world, facts);
    // The return date is the first day back, so a return on the 10th makes the 9th the last day of
    // leave.
    const to = addDays(facts.returnDate, -1);
    // `countDays` needs facts that already have the new end. A half-day leave keeps its days, and
    // the count can't fall below 0.
    const changed: LeaveFacts = { ...leave.facts, to };
    leave.facts = {
      ...changed,
      days: leave.facts.half ? leave.facts.days : Math.max(0, countDays(changed)),
      resumedOn: facts.returnDate,
    };
    const absence = getAbsences(world).find(({ requestId }) => requestId === leave.id);
    // A leave from the 10th with a return on the 10th would end on the 9th, before it starts, so
    // its absence goes away entirely.
    if (absence && to < absence.from) removeAbsence(world, leave.id);
    else if (absence) absence.to = to;
  },
});
