import { visaRecord } from '../requests/travel.ts';
import type { LeaveRequest } from './balances.ts';
import { getLeaveLabel, getLeaveType } from './leaveTypes.ts';

/** A leave as lists and details show it. */
export function leaveRecord({ facts }: LeaveRequest) {
  const { id, key, name, isReasonRequired, isAttachmentRequired } = getLeaveType(facts.typeId);
  const label = getLeaveLabel(facts.typeId);
  return {
    leave_type: {
      id,
      leave_type: key,
      category: key,
      name,
      name_i18n: label,
      label,
      is_reason_required: isReasonRequired,
      is_attachment_required: isAttachmentRequired,
    },
    leave_type_name: name.en,
    leave_type_name_i18n: label,
    from: facts.from,
    to: facts.to,
    from_date: facts.from,
    to_date: facts.to,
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
