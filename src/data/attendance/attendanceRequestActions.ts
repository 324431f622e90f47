import { apiGet } from '@/core/http/handleApi';
import { createAppThunk } from '@/core/store/createAppThunk';
import { fetchApplicableRequestTypes } from '@/data/requests/requestsApi';
import { localNotifications } from '@/platform/localNotifications';
import { fetchAttendanceLogs } from './dayRecordCalls';

type Id = number | string;

/** How many requests wait for the employee's decision. */
export type RequestStatistics = { actions_count?: { counts?: number } };

export const getApplicableRequests = createAppThunk(
  'attendanceRequest/getApplicableRequests',
  (employeeId: Id) => fetchApplicableRequestTypes(employeeId),
);

export const getPunchesRecord = createAppThunk(
  'attendanceRequest/getPunchesRecord',
  ({ attribute }: { attribute: { record_id: Id } }) => fetchAttendanceLogs(attribute.record_id),
);

export const getRequestsStatistics = createAppThunk(
  'attendanceRequest/getRequestsStatistics',
  async () => {
    const answer = await apiGet<{ data?: RequestStatistics }>('/requests/statistics');
    const count = answer.data?.actions_count?.counts ?? 0;
    localNotifications.setBadgeCount(count).catch(() => undefined);
    return answer;
  },
);
