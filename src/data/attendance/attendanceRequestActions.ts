/*
 * Thunks that load what the attendance request screens keep in the store. Each returns the whole
 * answer, and the reducer takes the needed part out of it.
 */
import { apiGet } from '@/core/http/handleApi';
import { createAppThunk } from '@/core/store/createAppThunk';
import { fetchApplicableRequestTypes } from '@/data/requests/requestsApi';
import { fetchAttendanceLogs } from './dayRecordCalls';

type Id = number | string;

/** How many requests wait for the employee's decision. */
export type RequestStatistics = { actions_count?: { counts?: number } };

export const getApplicableRequests = createAppThunk(
  'attendanceRequest/getApplicableRequests',
  (employeeId: Id) => fetchApplicableRequestTypes(employeeId),
);

/**
 * The record's id arrives nested in `attribute`, so callers must wrap it.
 */
export const getPunchesRecord = createAppThunk(
  'attendanceRequest/getPunchesRecord',
  ({ attribute }: { attribute: { record_id: Id } }) => fetchAttendanceLogs(attribute.record_id),
);

/**
 * Marked as unasked, as in `DayRecordsQuestion`: the client can do without these numbers.
 */
export const getRequestsStatistics = createAppThunk('attendanceRequest/getRequestsStatistics', () =>
  apiGet<{ data?: RequestStatistics }>('/requests/statistics', undefined, undefined, {
    isUnasked: true,
  }),
);
