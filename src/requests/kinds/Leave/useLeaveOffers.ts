import { useAnswer } from '@/core/store/useAnswer';
import {
  getLeaveTypes,
  getOrgconfigurations,
  getVacationSalaryEnble,
} from '@/data/requests/leave/leaveRequestActions';
import { useNeedsVisa } from '../../form/useNeedsVisa';
import type { LeaveOffers } from './leaveRules';

/** Leave types, balances and options of the employee who takes the leave. */
export function useLeaveOffers(employeeId: number) {
  const attribute = { employee_id: employeeId };
  const types = useAnswer(getLeaveTypes, { attribute });
  const halfDays = useAnswer(getOrgconfigurations, employeeId);
  const vacationSalary = useAnswer(getVacationSalaryEnble, { attribute });
  const needsVisa = useNeedsVisa(employeeId);
  const offers: LeaveOffers = {
    // An entry without its type can't be requested.
    leaves: (types.data?.data?.employee_leaves ?? []).filter(({ leave_type }) => leave_type),
    toil: types.data?.data?.toil_balance ?? null,
    allowsHalfDays: halfDays.data?.data?.organization_configuration?.value === true,
  };
  return {
    ...offers,
    types,
    /** These queries decide which fields the form has. */
    isPending: halfDays.isLoading || vacationSalary.isLoading || needsVisa === undefined,
    hasVacationSalary: !!vacationSalary.data?.data?.organization_configuration?.value,
    needsVisa: !!needsVisa,
  };
}
