import { findEachKind, openings, toRequestDetail } from '../openings.ts';
import type { JourneyWorld } from '../world.ts';

/** Routes that show a different screen while the redesign is switched off. */
const ROUTES: ReadonlySet<string> = new Set([
  'AnnouncementDetailsScreen',
  'AssetsScreen',
  'DocumentsScreen',
  'EditPersonalScreen',
  'HomeScreen',
  'LeavesScreen',
  'LoansScreen',
  'NotificationScreenV2',
  'OrganizationScreen',
  'PaySlipsScreen',
  'PersonalScreen',
  'ProfileScreen',
  'RequestsTabsScreen',
  'SalaryAndFinancialScreen',
  'TeamLeavesScreen',
  'TeamScreenV2',
]);

export const firstGenerationOpenings = async (world: JourneyWorld) => [
  ...(await openings(world)).filter(({ route }) => ROUTES.has(route)),
  { route: 'PeakHoursAttendanceScreen' },
];

/** The first generation opens every kind of request on the same route. */
export const firstGenerationRequestOpenings = async (world: JourneyWorld) =>
  (await findEachKind(world)).map(toRequestDetail);
