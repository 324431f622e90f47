import type { LeaveFacts } from '@/data/requests/leave/LeaveFacts';
import type { RequestDetails } from '@/data/requests/RequestDetails';

type Leave = Omit<RequestDetails, keyof LeaveFacts> & Partial<LeaveFacts>;

export const getLeaveType = ({ leave_type }: Leave) =>
  typeof leave_type === 'object' ? leave_type : undefined;

/** The name of the leave's type, which the service sends in several fields. */
export const getLeaveTypeLabel = (leave: Leave): string =>
  getLeaveType(leave)?.label || leave.leave_type_name_i18n || leave.leave_type_name || '';
