import { hasPermissionV2 } from '@/data/permissions/hasPermissionV2';
import { usePermissionScopeMaps } from '@/data/permissions/permissionScopeMaps';
import { useCurrentUser } from '@/data/session/useCurrentUser';

export type RequestDetailsPermissions = {
  viewLoans: boolean;
  viewAssets: boolean;
  updateOvertimeRate: boolean;
  sendAttendanceRequests: boolean;
};

/** What the signed-in employee may see and change of the one who asks. */
export function useRequestDetailsPermissions(
  targetEmployeeId: number | string | undefined,
): RequestDetailsPermissions {
  const currentEmployee = useCurrentUser();
  const maps = usePermissionScopeMaps();
  const may = (permission: string) =>
    hasPermissionV2({
      currentEmployee,
      targetEmployeeId: targetEmployeeId ?? -1,
      permission: currentEmployee?.permission_scopes?.[permission],
      permissionsGroupMapping: maps.employeesByGroup,
      permissionsOrganizationEntityMapping: maps.employeesByOrganizationEntity,
    });
  const seesAttendance = may('view_attendance') && may('send_attendance_requests_for_employees');
  return {
    viewLoans: may('view_loans'),
    viewAssets: may('view_assets'),
    updateOvertimeRate: seesAttendance && may('update_overtime_rate'),
    sendAttendanceRequests: seesAttendance && may('view_employees_attendance_requests'),
  };
}
