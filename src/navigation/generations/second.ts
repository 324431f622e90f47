import { lazyScreen } from '../stacks/lazyScreen';
import type { Generation } from './Generation';

export const second: Generation = {
  getScreen: ({ screen }) => screen,
  tabs: {
    HomeScreen: lazyScreen(() => import('@/screens/App/HomeV3/HomeScreenV3')),
    AttendanceScreen: lazyScreen(() => import('@/screens/App/Attendance/AttendanceScreen')),
    RequestsTabsScreen: lazyScreen(
      () => import('@/screens/App/RequestsV2/Lists/RequestsV2ListsTabScreen'),
    ),
    SpendTabScreen: lazyScreen(() => import('@/screens/App/Spend/SpendTabScreen')),
  },
  everydayRoutes: [
    'RequestsV2DetailsScreen',
    'RequestsV2CreateScreen',
    'RequestSubmissionScreen',
    'MoreScreen',
    'NotificationScreenV2',
    'ProfileScreen',
  ],
  topBar: { isProfileInMenu: true },
};
