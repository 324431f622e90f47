/*
 * Combines single permission checks, all made against the same employee, into the flags that
 * decide what is shown and editable.
 */
import { usePermissionCheck } from '@/data/permissions/usePermissionCheck';

export type RequestDetailsPermissions = {
  viewLoans: boolean;
  viewAssets: boolean;
  updateOvertimeRate: boolean;
  sendAttendanceRequests: boolean;
};

/** What the signed-in employee may see and change for the requester. */
export function useRequestDetailsPermissions(
  targetEmployeeId: number | string | undefined,
): RequestDetailsPermissions {
  const isHeld = usePermissionCheck(targetEmployeeId);
  // Both attendance flags build on these two permissions: holding `update_overtime_rate` without
  // them still gives false.
  const seesAttendance =
    isHeld('view_attendance') && isHeld('send_attendance_requests_for_employees');
  return {
    viewLoans: isHeld('view_loans'),
    viewAssets: isHeld('view_assets'),
    updateOvertimeRate: seesAttendance && isHeld('update_overtime_rate'),
    sendAttendanceRequests: seesAttendance && isHeld('view_employees_attendance_requests'),
  };
}
