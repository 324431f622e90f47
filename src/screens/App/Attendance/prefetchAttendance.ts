/*
 * Puts what the attendance tab needs at first into the query cache. The employee is read straight
 * from the store, since this is a plain function that cannot use hooks. One date range feeds both
 * the records and the leave details, under the parameter names that each query expects.
 */
import { AHEAD } from '@/core/query/ahead';
import { queryClient } from '@/core/query/queryClient';
import { getDateRange, startPeriod } from '@/data/attendance/attendancePeriod';
import {
  getLeaveRecordDetailsOptions,
  getMonthlyRecordsOptions,
} from '@/data/attendance/attendanceQueries';
import { getReminderStatsOptions } from '@/data/attendance/attendanceReminders';
import { store } from '@/data/store';
import { BANNER } from './Records/usePunchRestrictionReminder';

/** Loads the current month, which the attendance tab shows first. */
export default async function prefetchAttendance(): Promise<void> {
  const { employee } = store.getState().authUser;
  // With nobody signed in there is no id to query for, so the promise resolves without loading
  // anything.
  if (!employee?.id) return;
  const { id, permission_scopes } = employee;
  const { calendarType, fromDate: from, toDate: to } = getDateRange(startPeriod());
  const records = getMonthlyRecordsOptions(id, { calendarType, from, to });
  const details = getLeaveRecordDetailsOptions(id, { from_date: from, to_date: to });
  // `prefetchQuery` does not reject when a load fails, so one failure does not cut the others
  // short. Without the permission the last entry is `undefined` or 0, which `Promise.all` accepts
  // as already done.
  await Promise.all([
    queryClient.prefetchQuery({ ...records, ...AHEAD }),
    queryClient.prefetchQuery({ ...details, ...AHEAD }),
    // For employees who may see the banner, the whole screen waits for this query.
    permission_scopes?.manage_reporting_methods?.length &&
      queryClient.prefetchQuery({ ...getReminderStatsOptions(BANNER), ...AHEAD }),
  ]);
}
