import { usePermissionCheck } from '../permissions/usePermissionCheck';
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

/**
 * Which records of an employee the signed-in employee may open. They need a permission for their
 * own records as well.
 */
export function useProfilePermissions(viewed: ViewedEmployee | undefined): ProfilePermissionFlags {
  const isHeld = usePermissionCheck(viewed?.id);
  const flags = Object.entries(PERMISSIONS).map(([flag, name]) => [flag, isHeld(name)]);
  return Object.fromEntries(flags);
}
