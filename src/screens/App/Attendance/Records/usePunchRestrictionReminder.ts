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

/** Whether to announce a new method of punching to an employee who manages these methods. */
export function usePunchRestrictionReminder(employeeId: number | string, isShown = true) {
  const isAllowed = useHasPermission('manage_reporting_methods', employeeId);
  const stats = useAttendanceReminderStats(BANNER.type, BANNER.identifier, isAllowed && isShown);
  return {
    isDue: isAllowed && stats.data?.punch_restriction_policy_banner_viewed === false,
    /**
     * True only during the first attempt to load: after a failure, the screen is shown without the
     * banner.
     */
    isAwaited: stats.isLoading && stats.failureCount === 0,
  };
}
