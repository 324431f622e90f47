import { type EmployeesById, hasPermissionV2 } from '../permissions/hasPermissionV2';
import { useGetPermissionGroupMap } from '../permissions/permissionScopeMaps';
import type { PermissionScope, SessionEmployee } from '../session/SessionEmployee';
import { useCurrentUser } from '../session/useCurrentUser';

const TEAM_SCOPES = ['all', 'subordinates', 'myself_subordinates', 'group'];

const coversAll = (scopes: readonly string[]) => scopes.includes('all');
const coversTeam = (scopes: readonly string[]) =>
  scopes.some((scope) => TEAM_SCOPES.includes(scope) || scope.startsWith('group_'));

/** Whose claims and reports somebody may see. Both permissions are needed for each level. */
export function getExpenseAccessLevels(
  employee: SessionEmployee | undefined,
  employeesByGroup?: EmployeesById,
) {
  const { view_reports, view_claims } = employee?.permission_scopes ?? {};
  const listOf = (permission: PermissionScope | undefined) => [permission ?? []].flat();
  const [reports, claims] = [listOf(view_reports), listOf(view_claims)];
  const coversOwn = (permission: string[]) =>
    hasPermissionV2({
      currentEmployee: employee,
      targetEmployeeId: employee?.id,
      permission,
      permissionsGroupMapping: employeesByGroup,
    });

  const allExpensesAccess = coversAll(reports) && coversAll(claims);
  const teamExpensesAccess = allExpensesAccess || (coversTeam(reports) && coversTeam(claims));
  return {
    myExpensesAccess: teamExpensesAccess || (coversOwn(reports) && coversOwn(claims)),
    teamExpensesAccess,
    allExpensesAccess,
    canManageAllExpenseReports: coversAll(reports),
  };
}

export type ExpenseAccessLevels = ReturnType<typeof getExpenseAccessLevels>;

export function useExpensePermissions(): ExpenseAccessLevels {
  const { data } = useGetPermissionGroupMap();
  return getExpenseAccessLevels(useCurrentUser(), data?.employees_by_group);
}
