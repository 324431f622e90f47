import { useCurrentUser } from '../session/useCurrentUser';
import { hasPermissionV2 } from './hasPermissionV2';
import { usePermissionScopeMaps } from './permissionScopeMaps';

/** Whether the signed-in employee holds a permission over an employee, themselves included. */
export function useHasPermission(
  permission: string,
  targetEmployeeId: number | string | null | undefined,
): boolean {
  const currentEmployee = useCurrentUser();
  const maps = usePermissionScopeMaps();
  return hasPermissionV2({
    currentEmployee,
    targetEmployeeId: targetEmployeeId ?? -1,
    permission: currentEmployee?.permission_scopes?.[permission],
    permissionsGroupMapping: maps.employeesByGroup,
    permissionsOrganizationEntityMapping: maps.employeesByOrganizationEntity,
  });
}
