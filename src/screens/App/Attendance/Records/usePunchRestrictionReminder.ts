import {
  AttendanceReminderIdentifier,
  AttendanceReminderType,
  useAttendanceReminderStats,
} from '@/data/attendance/attendanceReminders';
import { useHasPermission } from '@/data/permissions/useHasPermission';

export const BANNER = {
  type: AttendanceReminderType.PunchRestrictionPolicy,
  identifier: AttendanceReminderIdentifier.Banner,
} as const;

/** Whether somebody who decides how people punch has still to hear of a new way. */
export function usePunchRestrictionReminder(employeeId: number | string, isShown = true) {
  const isAllowed = useHasPermission('manage_reporting_methods', employeeId);
  const stats = useAttendanceReminderStats(BANNER.type, BANNER.identifier, isAllowed && isShown);
  return {
    isDue: isAllowed && stats.data?.punch_restriction_policy_banner_viewed === false,
    /** True during the first try only: after a failure, the screen goes on without it. */
    isAwaited: stats.isLoading && stats.failureCount === 0,
  };
}
