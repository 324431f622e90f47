/*
 * Reads attendance records, their statistics, calendar details and the request types open to an
 * employee, and caches each answer under a key built from the employee and the chosen period. The
 * hooks wait until the parameters they need are present. Two of the queries are also exported as
 * plain options without that condition, so whoever uses the options directly must have an employee
 * and dates at hand. The view decides which records are asked for: weekly ones for a week, monthly
 * ones for a month or a single day.
 */
import { type QueryMeta, queryOptions } from '@tanstack/react-query';
import { apiGet } from '@/core/http/handleApi';
import { FIVE_MINUTES } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';
import { fetchApplicableRequestTypes } from '@/data/requests/requestsApi';
import { withoutNulls } from '@/utils/collections';
import type { AttendanceRecordStats, AttendanceRecordsData } from './AttendanceRecordsData';
import type { CompanyCalendarDetails } from './CompanyCalendarDetails';

/** Undefined or 0 until an employee is chosen. */
type Id = number | string | undefined;
export type CalendarType = 'Day' | 'Week' | 'Month';
export type DrawerItem = 'attendance' | 'report';

const FRESHNESS = { staleTime: FIVE_MINUTES };

/**
 * Filters that leave no status out. They are shared by the record and statistics requests, so that
 * both describe the same days.
 */
const EVERY_RECORD = {
  attendance_status: ['all'],
  punch_in_status: ['all'],
  punch_out_status: ['all'],
  with_additional_data: true,
};

type Period = { calendarType: CalendarType; from: string; to: string };

/**
 * `EVERY_RECORD` is spread last, so `params` can't narrow these filters.
 */
const getRecords = (employeeId: Id, params: object, meta?: QueryMeta) =>
  apiGet<{ data?: AttendanceRecordsData }>(
    `/attendance/employees/${employeeId}/records`,
    { employee_id: employeeId, ...params, ...EVERY_RECORD },
    undefined,
    meta,
  );

/**
 * `day` is the day of the month on which the week begins, as `getDateRange` returns it: 2 for the
 * week from 2026-08-02 to 2026-08-08. In the other views it is undefined, which also keeps this
 * query idle.
 */
export function useWeeklyAttendanceRecords(employeeId: Id, week: Period & { day: number }) {
  const { calendarType, from, to, day } = week;
  // The 0 only fills the key while no employee is chosen; `enabled` is false then, so nothing is
  // requested for it.
  return useQuery({
    ...FRESHNESS,
    queryKey: QueryKeys.attendance.weeklyRecords(employeeId ?? 0, week),
    queryFn: () => getRecords(employeeId, { from, to, day, view_type: 'weekly' }),
    enabled: !!employeeId && !!from && !!to && !!day && calendarType === 'Week',
  });
}

/**
 * Has no `enabled` of its own: without an employee the path would contain the text "undefined".
 */
export const getMonthlyRecordsOptions = (employeeId: Id, month: Period) =>
  queryOptions({
    ...FRESHNESS,
    queryKey: QueryKeys.attendance.monthlyRecords(employeeId ?? 0, month),
    queryFn: ({ meta }) =>
      getRecords(employeeId, { from: month.from, to: month.to, view_type: 'monthly' }, meta),
  });

/**
 * Complements the weekly hook: for a given view at most one of the two is enabled, so a screen can
 * call both unconditionally. "Day" loads the whole month, and selecting another day of it needs no
 * new request as long as `month` stays the same.
 */
export function useMonthlyAttendanceRecords(employeeId: Id, month: Period) {
  const { calendarType, from, to } = month;
  return useQuery({
    ...getMonthlyRecordsOptions(employeeId, month),
    enabled: !!employeeId && !!from && !!to && calendarType !== 'Week',
  });
}

export type StatsSelection = {
  calendarType: CalendarType;
  selectDrawerItem: DrawerItem;
  /** The day of the month with which the week begins. */
  weekIndex: number;
  /** From 1. */
  monthIndex: number;
  yearIndex: number;
};

/**
 * Runs only while the report is selected. `enabled` lets the caller hold it back further but can't
 * override the other conditions.
 */
export function useAttendanceStats(
  employeeId: Id,
  selection: StatsSelection,
  entityParams: { organization_entity_id?: number } = {},
  { enabled = true }: { enabled?: boolean } = {},
) {
  const { calendarType, selectDrawerItem, weekIndex, monthIndex, yearIndex } = selection;
  return useQuery({
    ...FRESHNESS,
    queryKey: QueryKeys.attendance.stats(employeeId ?? 0, selection, entityParams),
    // `day` is sent in the monthly view too. `entityParams` comes last and is part of the key, so
    // each organization entity has its own cache entry.
    queryFn: () =>
      apiGet<{ data?: { stats?: AttendanceRecordStats } }>(
        `/attendance/employees/${employeeId}/records/stats`,
        {
          ...EVERY_RECORD,
          month: monthIndex,
          view_type: calendarType === 'Week' ? 'weekly' : 'monthly',
          year: yearIndex,
          day: weekIndex,
          ...entityParams,
        },
      ),
    enabled: enabled && !!employeeId && !!calendarType && selectDrawerItem === 'report',
  });
}

type DateRange = { from_date: string; to_date: string };

export const getLeaveRecordDetailsOptions = (employeeId: Id, range: DateRange) =>
  queryOptions({
    ...FRESHNESS,
    queryKey: QueryKeys.attendance.leaveRecordDetails(employeeId ?? 0, range),
    // Nulls are removed before the answer is cached, so readers of the cache get the cleaned form.
    queryFn: async ({ meta }) =>
      withoutNulls(
        await apiGet<{ data?: CompanyCalendarDetails }>(
          `/attendance/employees/${employeeId}/company_calendars/details`,
          range,
          undefined,
          meta,
        ),
      ),
  });

export const useLeaveRecordDetails = (employeeId: Id, range: DateRange) =>
  useQuery({
    ...getLeaveRecordDetailsOptions(employeeId, range),
    enabled: !!employeeId && !!range.from_date && !!range.to_date,
  });

/** The kinds of request that the employee may file. */
export function useGetApplicableLeaveRequests(employeeId: Id) {
  return useQuery({
    ...FRESHNESS,
    queryKey: QueryKeys.attendance.applicableRequests(employeeId ?? 0),
    queryFn: async () => {
      const { data } = await fetchApplicableRequestTypes(employeeId ?? 0);
      // A query function must not resolve to undefined, so an answer without types becomes an
      // empty list.
      return data?.request_types ?? [];
    },
    enabled: !!employeeId,
  });
}
