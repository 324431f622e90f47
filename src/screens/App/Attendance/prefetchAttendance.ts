import { queryClient } from '@/core/query/queryClient';
import { getDateRange, startPeriod } from '@/data/attendance/attendancePeriod';
import {
  getLeaveRecordDetailsOptions,
  getMonthlyRecordsOptions,
} from '@/data/attendance/attendanceQueries';
import { store } from '@/data/store';

/** The month in which the tab opens on today. */
export default async function prefetchAttendance(): Promise<void> {
  const id = store.getState().authUser.employee?.id;
  if (!id) return;
  const { calendarType, fromDate: from, toDate: to } = getDateRange(startPeriod());
  const records = getMonthlyRecordsOptions(id, { calendarType, from, to });
  const details = getLeaveRecordDetailsOptions(id, { from_date: from, to_date: to });
  await Promise.all([
    queryClient.prefetchQuery({ ...records, retry: false }),
    queryClient.prefetchQuery({ ...details, retry: false }),
  ]);
}
