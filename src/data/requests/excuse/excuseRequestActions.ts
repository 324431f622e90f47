/*
 * Loads the day records for an excuse and creates or updates the excuse request. Both submissions
 * read the employee's id from the body to build their address.
 */
import { apiPost, apiPut } from '@/core/http/handleApi';
import { type DayRecordsQuestion, fetchDayRecords } from '@/data/attendance/dayRecordCalls';
import {
  createRequestLoad,
  createRequestSubmission,
  type SubmissionAnswer,
} from '../slices/createRequestAction';

type Id = number | string;
type ExcuseBody = { excuse_request: { employee_id: Id; request_id?: Id } };

const getAddress = ({ excuse_request }: ExcuseBody) =>
  `attendance/employees/${excuse_request.employee_id}/excuse_requests`;

/**
 * Passes on just these two fields, so other parts of the question can't be set through this
 * action.
 */
export const attendanceSchedulerRecordsDaily = createRequestLoad(
  'ExcuseRequest/shifts',
  ({ employee_id, dates }: Pick<DayRecordsQuestion, 'employee_id' | 'dates'>) =>
    fetchDayRecords({ employee_id, dates }),
  { isQuiet: true },
);

export const createExcuseRequest = createRequestSubmission(
  'ExcuseRequest/createExcuseRequest',
  (body: ExcuseBody) => apiPost<SubmissionAnswer>(getAddress(body), body),
  { titles: { confirmed: 'plain', refused: 'plain' } },
);

/**
 * The body must contain `request_id` here, although its type leaves it optional, because the
 * address ends with it.
 */
export const updateExcuseRequest = createRequestSubmission(
  'ExcuseRequest/updateExcuseRequest',
  (body: ExcuseBody) =>
    apiPut<SubmissionAnswer>(`${getAddress(body)}/${body.excuse_request.request_id}`, body),
  { titles: { confirmed: 'plain', refused: 'plain' } },
);
