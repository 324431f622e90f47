/*
 * Tells the shared form how a leave is loaded, started, checked and turned into a request body.
 */
import {
  getLeaveTypes,
  submitLeaveRequest,
  updateLeaveRequest,
} from '@/data/requests/leave/leaveRequestActions';
import type { RequestFormSettings } from '../RequestFormSettings';

export type LeaveValues = {
  typeId: number | null;
  /** "YYYY-MM-DD" */
  from: string;
  to: string;
};

export const leaveForm: RequestFormSettings<LeaveValues, { leave_request: object }> = {
  page: 'LeaveRequestSubmission',
  empty: { typeId: null, from: '', to: '' },
  load: ({ employeeId }) => [getLeaveTypes({ attribute: { employee_id: employeeId } })],
  // A leave started from a given day begins and ends on it; without one both stay empty.
  start: ({ leaveRequestData }) => {
    const day = leaveRequestData?.date ?? '';
    return { from: day, to: day };
  },
  // A `leave_type` that is no object, or has no id, becomes null, so `findFault` asks for the type
  // again.
  takeOver: ({ leave_type, from, to }) => ({
    typeId: (typeof leave_type === 'object' && leave_type?.id) || null,
    from: from ?? '',
    to: to ?? '',
  }),
  // Names the first missing answer only, in the order of the fields.
  findFault: ({ typeId, from, to }) => {
    if (!typeId) return 'kindly_select_leave_type';
    if (!from) return 'kindly_select_from_date';
    return to ? undefined : 'kindly_select_end_date';
  },
  // An empty reason becomes undefined, which JSON leaves out.
  getBody: ({ typeId, from, to, reason }, attachments) => ({
    leave_request: {
      leave_type_id: typeId,
      from,
      to,
      is_require_vacation_salary: false,
      is_re_entry_exit: false,
      require_ticket: false,
      reason: reason || undefined,
      attachments,
    },
  }),
  create: submitLeaveRequest,
  update: updateLeaveRequest,
  stays: { afterCreate: 2000, afterUpdate: 2000 },
  asksForReview: true,
};
