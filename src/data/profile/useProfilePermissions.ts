import { hasPermissionV2 } from '../permissions/hasPermissionV2';
import { usePermissionScopeMaps } from '../permissions/permissionScopeMaps';
import { useCurrentUser } from '../session/useCurrentUser';
import type { ViewedEmployee } from './ViewedEmployee';

const PERMISSIONS = {
  viewPersonalAndOrgInfo: 'view_personal_and_organization_information',
  viewSalaryAndFinancialInfo: 'view_salary_and_financial_information',
  viewLoans: 'view_loans',
  viewContractInfo: 'view_contracts_information',
  viewLeaves: 'view_leaves',
  viewDocuments: 'view_documents',
  viewAssets: 'view_assets',
  viewAttendance: 'view_attendance',
} as const;

export type ProfilePermissionFlags = Record<keyof typeof PERMISSIONS, boolean>;

/** Which records of an employee the signed-in one may open; the own ones need a right as well. */
export function useProfilePermissions(viewed: ViewedEmployee | undefined): ProfilePermissionFlags {
  const currentEmployee = useCurrentUser();
  const maps = usePermissionScopeMaps();
  const flags = Object.entries(PERMISSIONS).map(([flag, permission]) => [
    flag,
    hasPermissionV2({
      currentEmployee,
      targetEmployeeId: viewed?.id ?? -1,
      permission: currentEmployee?.permission_scopes?.[permission],
      permissionsGroupMapping: maps.employeesByGroup,
      permissionsOrganizationEntityMapping: maps.employeesByOrganizationEntity,
    }),
  ]);
  return Object.fromEntries(flags);
}
