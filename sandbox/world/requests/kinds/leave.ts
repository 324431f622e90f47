/*
 * Defines the leave request and keeps the list of absences in step with it. Approval adds an
 * absence that carries the request's id, and cancellation uses that id to take it out again.
 */
import { getAbsences, removeAbsence } from '../../absences.ts';
import type { Day } from '../../days.ts';
import type { LeaveFacts } from '../../leaves/LeaveFacts.ts';
import { leaveDetails } from '../../leaves/leaveDetails.ts';
import { leaveRecord, leaveTypeNames } from '../../leaves/leaveRecord.ts';
import { getLeaveType } from '../../leaves/leaveTypes.ts';
import { sehaRecord } from '../../leaves/seha.ts';
import { words } from '../../words.ts';
import { defineKind } from '../RequestKind.ts';

/**
 * Has no handlers for its outcome: balances are calculated from all requests, and waiting ones
 * reserve their days.
 */
export const leave = defineKind<LeaveFacts>({
  type: 'LeaveRequest',
  name: words('Leave', 'إجازة'),
  period: ({ facts }): { from: Day; to: Day } => ({ from: facts.from, to: facts.to }),
  // The Seha fields are spread last, so they win where both records have the same field.
  record: (world, request) => ({ ...leaveRecord(request), ...sehaRecord(world, request) }),
  listed: [
    'from',
    'to',
    'applied_days',
    'half_day_leave',
    'leave_type_name',
    'seha_verification_status',
  ],
  listedOnly: (_, { facts }) => ({ leave_type: leaveTypeNames(facts.typeId) }),
  details: leaveDetails,
  onApproved: (world, { id, personId, facts }) => {
    // `requestId` must be the leave's own id: `onCancelled` and the approval of a return from
    // leave both find the absence by it.
    getAbsences(world).push({
      requestId: id,
      personId,
      from: facts.from,
      to: facts.to,
      name: getLeaveType(facts.typeId).name,
      isHalfDay: facts.half !== null,
    });
  },
  onCancelled: (world, { id }) => removeAbsence(world, id),
});
