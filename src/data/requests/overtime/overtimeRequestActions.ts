/*
 * Declares the calls of an overtime request for the store: quiet loads for the records of a day
 * and the employee's policies, a preview of the compensation, and the submissions that create or
 * change a request. A caller passes `attribute`, which fills the address, apart from `body` or
 * `params`, which are sent. The preview and the submission take the same type of `body`, so one
 * form can serve both.
 */
import type { QueryParams } from '@/core/http/encodeQuery';
import { apiGet, apiPost, apiPut } from '@/core/http/handleApi';
import { type DayRecordsQuestion, fetchDayRecords } from '@/data/attendance/dayRecordCalls';
import {
  createRequestLoad,
  createRequestSubmission,
  type Submission,
  type SubmissionAnswer,
} from '../slices/createRequestAction';

type Id = number | string;
type OvertimeBody = { overtime_request: object };

export type OvertimePolicies = {
  data?: { is_overtime_enabled?: boolean; is_time_off_in_lieu_enabled?: boolean };
};

/** What overtime would come to: money, or days off. */
export type OvertimeCompensationPreview = {
  hour_rate?: number;
  total_cost_of_hours?: number | string;
  currency?: { code?: string };
};

/**
 * For employee 7 this is `/attendance/employees/7/overtime_requests`. A POST there submits the
 * request, and a POST to the same address plus `/new` asks for the preview.
 */
const getAddress = (employeeId: Id) => `/attendance/employees/${employeeId}/overtime_requests`;

export const getRecordsDetail = createRequestLoad(
  'overtimeRequest/getRecordsDetail',
  ({ params }: { params: DayRecordsQuestion }) => fetchDayRecords(params),
  { isQuiet: true },
);

export const submitOvertimeRequest = createRequestSubmission(
  'overtimeRequest/submitOvertimeRequest',
  ({ attribute, body }: Submission<OvertimeBody>) =>
    apiPost<SubmissionAnswer>(getAddress(attribute.employee_id), body),
);

export const getRequestPolicies = createRequestLoad(
  'overtimeRequest/getRequestPolicies',
  ({ attribute, params }: { attribute: { employee_id: Id }; params: QueryParams }) =>
    apiGet<OvertimePolicies>(`/attendance/employees/${attribute.employee_id}/policies`, params),
  { isQuiet: true },
);

/**
 * Registered as a load although it is a POST, because the answer is only a calculation for the
 * given body. Unlike the other two loads, it is not quiet.
 */
export const getOvertimeRequestCompensation = createRequestLoad(
  'overtimeRequest/getOvertimeRequestCompensation',
  ({ attribute, body }: { attribute: { employee_id: Id }; body: OvertimeBody }) =>
    apiPost<{ data?: { overtime_request?: OvertimeCompensationPreview } }>(
      `${getAddress(attribute.employee_id)}/new`,
      body,
    ),
);

/** Approvers may change the overtime as well, so the address contains no employee. */
export const editOvertimeRequest = createRequestSubmission(
  'overtimeRequest/editOvertimeRequest',
  ({ attribute, body }: Submission<OvertimeBody>) =>
    apiPut<SubmissionAnswer>(`/attendance/overtime_requests/${attribute.request_id}`, body),
);
