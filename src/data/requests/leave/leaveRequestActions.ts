/*
 * Holds the calls behind leave forms: the loads fetch leave types, two settings, a preview for
 * chosen dates and a summary, and the submissions send leaves, resumptions and extensions. The
 * reducer for leave requests follows these actions and keeps what the loads return. Leaves and
 * resumptions can be created and updated; an extension can only be created here.
 */
import type { QueryParams } from '@/core/http/encodeQuery';
import { apiGet, apiPost } from '@/core/http/handleApi';
import { getStorage } from '@/core/storage/getStorage';
import { fetchLeavesByEmployeeId } from '@/data/leaves/fetchLeavesByEmployeeId';
import {
  createRequestLoad,
  createRequestSubmission,
  createSubmissionPair,
  type Submission,
  type SubmissionAnswer,
} from '../slices/createRequestAction';
import type { ApplicableLeave, LeaveRequestPreview, ToilBalance } from './ApplicableLeave';

type Id = number | string;
/**
 * Both settings arrive in this shape. The reducer keeps just `value` of the vacation salary
 * setting, but the whole record of the half-day one.
 */
type ConfigurationAnswer = { data?: { organization_configuration?: { value?: boolean } } };

/**
 * An empty `slug` counts as missing too, because of `||`, and is replaced by the stored one.
 */
export const fetchLeaveTypes = ({ attribute }: { attribute: { employee_id: Id; slug?: string } }) =>
  apiGet<{ data?: { employee_leaves?: ApplicableLeave[]; toil_balance?: ToilBalance | null } }>(
    '/attendance/employee_leaves/applicable',
    {
      employee_id: attribute.employee_id,
      template: 'public',
      slug: attribute.slug || getStorage().slug,
    },
  );

export const getLeaveTypes = createRequestLoad('leaveRequest/getLeaveTypes', fetchLeaveTypes, {
  isQuiet: true,
});

/**
 * The whole `attribute` is passed on as the parameters, so any further member in it would be sent
 * as well.
 */
export const getVacationSalaryEnble = createRequestLoad(
  'leaveRequest/getVacationSalaryEnble',
  ({ attribute }: { attribute: { employee_id: Id } }) =>
    apiGet<ConfigurationAnswer>(
      '/organization_configurations/is_advance_vacation_salary_enabled',
      attribute,
    ),
  { isQuiet: true },
);

export const getOrgconfigurations = createRequestLoad(
  'leaveRequest/getOrgconfigurations',
  (employee_id: Id | undefined) =>
    apiGet<ConfigurationAnswer>('organization_configurations/enable_half_day_leave', {
      employee_id,
    }),
  { isQuiet: true },
);

/**
 * Asks for a calculation only: this is a GET to `new`, and filing the leave takes a separate
 * submission.
 */
export const requestNewLeaveDates = createRequestLoad(
  'leaveRequest/requestNewLeaveDates',
  ({ attribute, params }: { attribute: { employee_id: Id }; params: QueryParams }) =>
    apiGet<{ data?: LeaveRequestPreview }>(
      `/employees/${attribute.employee_id}/leave_requests/new`,
      params,
    ),
  { isQuiet: true },
);

/**
 * Both actions share one address and one body type. Creating comes first in the pair, so the order
 * of the names matters.
 */
export const [submitLeaveRequest, updateLeaveRequest] = createSubmissionPair<{
  leave_request: object;
}>(
  { create: 'leaveRequest/submitLeaveRequest', update: 'leaveRequest/updateLeaveRequest' },
  (employeeId) => `/employees/${employeeId}/leave_requests`,
);

export type LeaveResumptionRequestPayload = {
  leave_resumption_request: {
    /** Sent only when the request is created. */
    leave_request_id?: Id;
    is_early_return?: boolean;
    return_date: string;
    reason?: string;
  };
};

export const [leaveResumptionRequest, updateLeaveResumptionRequest] =
  createSubmissionPair<LeaveResumptionRequestPayload>(
    {
      create: 'leaveRequest/leaveResumptionRequest',
      update: 'leaveRequest/updateLeaveResumptionRequest',
    },
    (employeeId) => `/employees/${employeeId}/leave_resumption_requests`,
  );

/**
 * An extension refers to the leave it prolongs by `extended_request_id` and names its own leave
 * type.
 */
export type LeaveExtensionPayload = {
  leave_extension: {
    extended_request_id: Id;
    leave_type_id: Id;
    return_date: string;
    attachments?: object[];
    reason?: string;
  };
};

export const leaveExtendRequest = createRequestSubmission(
  'leaveRequest/leaveExtendRequest',
  ({ attribute, body }: Submission<LeaveExtensionPayload>) =>
    apiPost<SubmissionAnswer>(`/employees/${attribute.employee_id}/leave_extensions`, body),
);

export const leaveSummary = createRequestLoad(
  'leaveRequest/leaveSummary',
  ({ employeeId, params }: { employeeId: Id; params?: { organization_entity_id?: number } }) =>
    fetchLeavesByEmployeeId(employeeId, params),
  { isQuiet: true },
);
