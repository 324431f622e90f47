import type { RouteName } from './RouteNames';

/** Screens that show the records of one employee. */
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
 * The id of the employee whose records a screen shows: the signed-in one by default. The same route
 * for another employee is opened as a new screen, so that "Back" returns to the first employee.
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
