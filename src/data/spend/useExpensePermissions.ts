/*
 * Turns the scopes of two permissions, for viewing reports and for viewing claims, into access
 * flags. A pure function does the work, and the hook feeds it the current employee and the members
 * of the permission groups. The combined levels contain each other: company-wide access implies
 * team access, which implies access to one's own expenses.
 */
import { type EmployeesById, hasPermissionV2 } from '../permissions/hasPermissionV2';
import { useGetPermissionGroupMap } from '../permissions/permissionScopeMaps';
import type { PermissionScope, SessionEmployee } from '../session/SessionEmployee';
import { useCurrentUser } from '../session/useCurrentUser';

const TEAM_SCOPES = ['all', 'subordinates', 'myself_subordinates', 'group'];

const coversAll = (scopes: readonly string[]) => scopes.includes('all');
/**
 * 'myself' alone gives no team access, while a scope such as 'group_12' does through its prefix.
 */
const coversTeam = (scopes: readonly string[]) =>
  scopes.some((scope) => TEAM_SCOPES.includes(scope) || scope.startsWith('group_'));

/** Whose claims and reports an employee may see. Each level requires the permission for both. */
export function getExpenseAccessLevels(
  employee: SessionEmployee | undefined,
  employeesByGroup?: EmployeesById,
) {
  const { view_reports, view_claims } = employee?.permission_scopes ?? {};
  // Brings each permission into list form: undefined gives [], a single 'all' gives ['all'], and a
  // list stays a list.
  const listOf = (permission: PermissionScope | undefined) => [permission ?? []].flat();
  const [reports, claims] = [listOf(view_reports), listOf(view_claims)];
  // The employee is both the one who asks and the target. Without an id the result is false before
  // `hasPermissionV2` is called.
  const coversOwn = (permission: string[]) =>
    Boolean(employee?.id) &&
    hasPermissionV2({
      currentEmployee: employee,
      targetEmployeeId: employee?.id,
      permission,
      permissionsGroupMapping: employeesByGroup,
    });

  const single = {
    myReportsAccess: coversOwn(reports),
    teamReportsAccess: coversTeam(reports),
    allReportsAccess: coversAll(reports),
    reportsAccess: reports.length > 0,
    myClaimsAccess: coversOwn(claims),
    teamClaimsAccess: coversTeam(claims),
    allClaimsAccess: coversAll(claims),
    claimsAccess: claims.length > 0,
  };
  // Reports ['all'] with claims ['subordinates'] fail here but pass as team access below, because
  // 'all' is a team scope too.
  const allExpensesAccess = single.allReportsAccess && single.allClaimsAccess;
  const teamExpensesAccess =
    allExpensesAccess || (single.teamReportsAccess && single.teamClaimsAccess);
  return {
    myExpensesAccess: teamExpensesAccess || (single.myReportsAccess && single.myClaimsAccess),
    teamExpensesAccess,
    allExpensesAccess,
    ...single,
    canViewExpenseDashboard: teamExpensesAccess,
    canManageAllExpenseReports: single.allReportsAccess,
  };
}

export type ExpenseAccessLevels = ReturnType<typeof getExpenseAccessLevels>;

export function useExpensePermissions(): ExpenseAccessLevels {
  const { data } = useGetPermissionGroupMap();
  return getExpenseAccessLevels(useCurrentUser(), data?.employees_by_group);
}
