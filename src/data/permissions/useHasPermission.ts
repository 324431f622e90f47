import { usePermissionCheck } from './usePermissionCheck';

/** Whether the signed-in employee holds a permission over an employee, themselves included. */
export const useHasPermission = (
  permission: string,
  targetEmployeeId: number | string | null | undefined,
): boolean => usePermissionCheck(targetEmployeeId)(permission);
