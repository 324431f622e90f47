import type { RequestDetails } from '../RequestDetails';
import type { LeaveFacts } from './LeaveFacts';

/** A type of leave in a request or in a form. */
export type LeaveTypeRecord = {
  id: number;
  /** One of `LeaveTypeEnum`, or another kind. */
  leave_type?: string;
  category?: string | null;
  label?: string;
  is_reason_required?: boolean;
  is_attachment_required?: boolean;
  is_seha_id_required?: boolean;
};

/** A leave as it is changed in a form. */
export type LeaveDetails = Omit<RequestDetails, 'leave_type'> &
  Partial<LeaveFacts> & { leave_type?: LeaveTypeRecord };
