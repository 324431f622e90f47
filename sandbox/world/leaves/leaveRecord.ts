import { visaRecord } from '../requests/travel.ts';
import type { LeaveRequest } from './balances.ts';
import { getLeaveLabel, getLeaveType } from './leaveTypes.ts';

/** A leave as lists and details show it. */
export function leaveRecord({ facts }: LeaveRequest) {
  const { id, key, name } = getLeaveType(facts.typeId);
  return {
    leave_type: { id, leave_type: key, name, label: getLeaveLabel(facts.typeId) },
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
