/*
 * Turns a filed leave into the record for its details, joining the request's own facts with the
 * rules of its type. The type is looked up by id on each call, so changed rules also show on
 * leaves filed earlier.
 */
import { visaRecord } from '../requests/travel.ts';
import type { LeaveRequest } from './balances.ts';
import { getLeaveLabel, getLeaveType } from './leaveTypes.ts';

/** Names the type of a leave. */
export function leaveTypeNames(typeId: number) {
  const { key, name } = getLeaveType(typeId);
  return { leave_type: key, name, label: getLeaveLabel(typeId) };
}

/** A leave as its details show it. */
export function leaveRecord({ facts }: LeaveRequest) {
  // An unknown type id throws here, before any part of the record is built. Where there is no half
  // day or visa, the record carries null instead of an object.
  const { id, key, name, isReasonRequired, isAttachmentRequired } = getLeaveType(facts.typeId);
  return {
    leave_type: {
      ...leaveTypeNames(facts.typeId),
      id,
      category: key,
      is_reason_required: isReasonRequired,
      is_attachment_required: isAttachmentRequired,
    },
    leave_type_name: name.en,
    from: facts.from,
    to: facts.to,
    applied_days: facts.days,
    requested_days: facts.days,
    half_day_leave: facts.half && { time: facts.half },
    return_date: facts.resumedOn,
    is_require_vacation_salary: facts.wantsVacationSalary,
    is_pregnancy_leave: facts.isPregnancyLeave,
    require_ticket: facts.wantsTicket,
    is_re_entry_exit: facts.visa !== null,
    exit_reentry_info: facts.visa && visaRecord(facts.visa),
    seha_id: facts.sehaId,
  };
}
