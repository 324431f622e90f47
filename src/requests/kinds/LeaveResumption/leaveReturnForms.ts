/*
 * Defines two forms that act on an existing leave: one files the return from it, the other extends
 * it. Both share their empty values, the start from a given leave, the take-over of an edited
 * request and the check for missing input through `common`. They differ in the body that they send
 * and in the calls that they make.
 */
import type { RequestSubmissionScreenParams } from '@/core/navigation/RouteParams';
import {
  type LeaveExtensionPayload,
  type LeaveResumptionRequestPayload,
  leaveExtendRequest,
  leaveResumptionRequest,
  updateLeaveResumptionRequest,
} from '@/data/requests/leave/leaveRequestActions';
import { toDay } from '../../form/formDays';
import type { RequestFormSettings } from '../../form/RequestFormSettings';

export type LeaveReturnValues = {
  /** Id of the approved leave; null when the request is edited. */
  leaveId: number | null;
  type: { id: number; label: string } | null;
  from: string;
  to: string;
  returnDate: string;
  /** The employee returns before the leave was due to end. */
  isEarlyReturn: boolean;
};

type LeaveRecord = {
  id?: number;
  from?: string;
  to?: string;
  return_date?: string | null;
  leave_type?: { id: number; name?: string; label?: string };
};

/**
 * `||` makes an empty name fall back to the label, and a type with neither still gets an empty
 * text as its label.
 */
const toValues = ({ from, to, return_date, leave_type: type }: LeaveRecord) => ({
  type: type ? { id: type.id, label: type.name || type.label || '' } : null,
  from: toDay(from),
  to: toDay(to),
  returnDate: toDay(return_date),
});

type ReturnDetails = LeaveRecord & { leave_request?: LeaveRecord };

/**
 * The return counts as early unless the running leave explicitly offers `confirm`; with no running
 * leave or no keys it is early as well.
 */
function start({ leaveDetail, runningLeave }: RequestSubmissionScreenParams) {
  const leave = (leaveDetail ?? {}) as LeaveRecord;
  const { leave_resumption_keys: keys } = (runningLeave ?? {}) as {
    leave_resumption_keys?: { confirm?: boolean };
  };
  return { ...toValues(leave), leaveId: leave.id ?? null, isEarlyReturn: !keys?.confirm };
}

/**
 * On an edited request the leave type is read from the nested leave and replaces the request's own
 * before the mapping. The result has no `leaveId` and no `isEarlyReturn`.
 */
function takeOver(request: ReturnDetails) {
  return toValues({ ...request, leave_type: request.leave_request?.leave_type });
}

const common = {
  page: 'LeaveResumptionRequestSubmission',
  empty: { leaveId: null, type: null, from: '', to: '', returnDate: '', isEarlyReturn: true },
  start,
  takeOver,
  // Names one problem at a time, so a missing type is reported before a missing return date.
  findFault: ({ type, returnDate }) => {
    if (!type) return 'kindly_select_leave_type';
    return returnDate ? undefined : 'Kindly_select_returen_date';
  },
  stays: { afterCreate: 2000, afterUpdate: 2000 },
} satisfies Partial<RequestFormSettings<LeaveReturnValues, object, ReturnDetails>>;

/** Files the return from a leave on another day than planned. */
export const resumptionForm: RequestFormSettings<
  LeaveReturnValues,
  LeaveResumptionRequestPayload,
  ReturnDetails
> = {
  ...common,
  // Spreading null adds nothing, so without a leave id the body has neither the id nor the
  // early-return flag. An empty reason becomes undefined instead of an empty text.
  getBody: ({ leaveId, isEarlyReturn, returnDate, reason }) => ({
    leave_resumption_request: {
      ...(leaveId && { leave_request_id: leaveId, is_early_return: isEarlyReturn }),
      return_date: returnDate,
      reason: reason || undefined,
    },
  }),
  create: leaveResumptionRequest,
  update: updateLeaveResumptionRequest,
};

/** Adds days to a leave, possibly of another type. */
export const extensionForm: RequestFormSettings<
  LeaveReturnValues,
  LeaveExtensionPayload,
  ReturnDetails
> = {
  ...common,
  // Unlike the body of a return, this one carries the attachments and the chosen leave type.
  getBody: ({ leaveId, type, returnDate, reason }, attachments) => ({
    leave_extension: {
      extended_request_id: leaveId ?? 0,
      leave_type_id: type?.id ?? 0,
      return_date: returnDate,
      attachments,
      reason: reason || undefined,
    },
  }),
  create: leaveExtendRequest,
};
