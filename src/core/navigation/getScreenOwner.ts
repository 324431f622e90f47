import type { RouteName } from './RouteNames';

/** Screens with the records of one employee. */
const OF_EMPLOYEE: ReadonlySet<string> = new Set<RouteName>([
  'ProfileScreen',
  'PersonalScreen',
  'EditPersonalScreen',
  'OrganizationScreen',
  'EditOrganizationScreen',
  'SalaryAndFinancialScreen',
  'PaySlipsScreen',
  'PayslipDetailsScreen',
  'LoansScreen',
  'ContractsScreen',
  'LeavesScreen',
  'DocumentsScreen',
  'AssetsScreen',
  'AttendanceScreen',
]);

type Person = { id?: number | string };
type Params = { user?: Person; userData?: Person; userId?: number };

/**
 * Whose records a screen shows; the signed-in employee's unless it is told. Those of somebody else are
 * another screen: "Back" leads to the first one as it was.
 */
export const getScreenOwner = (
  name: string,
  params: object | undefined,
  signedInId: number | undefined,
): string | undefined => {
  if (!OF_EMPLOYEE.has(name)) return undefined;
  const { user, userData, userId }: Params = params ?? {};
  return String(user?.id ?? userData?.id ?? userId ?? signedInId);
};
