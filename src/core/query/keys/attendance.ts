/*
 * Builds the cache keys for attendance, all under one prefix. The kind of data comes before the
 * employee, so a short key such as `allWeeklyRecords()` matches the weeks of all employees, while
 * the full key names one employee and range.
 */
import type { Id, KeyRecord } from './KeyParts';

export const attendance = {
  all: () => ['attendance'] as const,
  // Also a prefix of `reminderStats`, so invalidating the reminders reloads their statistics.
  reminders: () => ['attendance', 'reminders'] as const,
  reminderStats: (type: string, identifier: Id) =>
    ['attendance', 'reminders', 'stats', type, identifier] as const,
  dailyRecords: (employeeId: Id, range: KeyRecord) =>
    ['attendance', 'daily', 'records', employeeId, range] as const,
  allWeeklyRecords: () => ['attendance', 'weekly'] as const,
  weeklyRecords: (employeeId: Id, range: KeyRecord) =>
    ['attendance', 'weekly', 'records', employeeId, range] as const,
  // Matches, for example, ['attendance', 'monthly', 'records', 7, range] for any employee and
  // range.
  allMonthlyRecords: () => ['attendance', 'monthly'] as const,
  monthlyRecords: (employeeId: Id, range: KeyRecord) =>
    ['attendance', 'monthly', 'records', employeeId, range] as const,
  // Without `params` the key ends in `{}`, which as a filter matches the statistics with any
  // parameters for the same employee and selection.
  stats: (employeeId: Id, selection: unknown, params: KeyRecord = {}) =>
    ['attendance', 'stats', employeeId, selection, params] as const,
  leaveRecordDetails: (employeeId: Id, range: KeyRecord) =>
    ['attendance', 'leaveRecords', employeeId, range] as const,
  leaveBalanceOverview: (employeeId: Id, date: KeyRecord) =>
    ['attendance', 'leaveBalanceOverview', employeeId, date] as const,
  applicableRequests: (employeeId: Id) => ['attendance', 'applicableRequests', employeeId] as const,
  /**
   * The type comes first, so that the policies of one type have a common prefix for all employees.
   */
  employeePolicies: (employeeId: Id, policyType: string) =>
    ['attendance', 'employeePolicies', policyType, employeeId] as const,
};
