import { useCurrentUser } from '../session/useCurrentUser';
import { hasPermissionV2 } from './hasPermissionV2';
import { usePermissionScopeMaps } from './permissionScopeMaps';

/**
 * Returns a function that checks whether the signed-in employee holds a permission over the given
 * employee.
 */
export function usePermissionCheck(
  targetEmployeeId: number | string | null | undefined,
): (permission: string) => boolean {
  const currentEmployee = useCurrentUser();
  const { employeesByGroup, employeesByOrganizationEntity } = usePermissionScopeMaps();
  return (permission) =>
    hasPermissionV2({
      currentEmployee,
      targetEmployeeId: targetEmployeeId ?? -1,
      permission: currentEmployee?.permission_scopes?.[permission],
      permissionsGroupMapping: employeesByGroup,
      permissionsOrganizationEntityMapping: employeesByOrganizationEntity,
    });
}
