import { lazyView } from '@/core/loading/lazyView';
import { prefetchHome } from '@/screens/App/HomeV3/prefetchHome';
import { lazyScreen } from '../stacks/lazyScreen';
import type { Generation } from './Generation';

/** Requests the first rows of a tab while its scripts are still loading. */
const withRows = <Module>(
  rows: Promise<{ default: () => Promise<void> }>,
  screen: Promise<Module>,
) => {
  rows.then(({ default: prefetch }) => prefetch()).catch(() => undefined);
  return screen;
};

export const secondGeneration: Generation = {
  getScreen: ({ screen }) => screen,
  tabs: {
    HomeScreen: lazyScreen(() => import('@/screens/App/HomeV3/HomeScreenV3')),
    AttendanceScreen: lazyScreen(() =>
      withRows(
        import('@/screens/App/Attendance/prefetchAttendance'),
        import('@/screens/App/Attendance/AttendanceScreen'),
      ),
    ),
    RequestsTabsScreen: lazyScreen(
      () =>
        withRows(
          import('@/screens/App/RequestsV2/Lists/prefetchRequests'),
          import('@/screens/App/RequestsV2/Lists/RequestsV2ListsTabScreen'),
        ),
      { title: 'module.requests.title', hasCards: true, isTab: true },
    ),
    SpendTabScreen: lazyScreen(() => import('@/screens/App/Spend/SpendTabScreen'), {
      title: 'spend.module.spend',
      hasCards: true,
      isTab: true,
    }),
    // Reached through `MoreScreen`; only the first generation has them in its bar.
    TeamScreen: lazyScreen(() => import('@/screens/App/Team/TeamScreenV2'), {
      title: 'label.employees_many',
    }),
    ProfileScreen: lazyScreen(() => import('@/screens/App/Profile/ProfileV2Screen')),
  },
  prefetchHome,
  getFirstRoute: () => 'BottomTabs',
  everydayRoutes: [
    'RequestsV2DetailsScreen',
    'RequestsV2CreateScreen',
    'RequestSubmissionScreen',
    'MoreScreen',
    'NotificationScreenV2',
    'ProfileScreen',
  ],
  DeviceBindingSheet: lazyView(() => import('@/screens/Auth/DeviceBinding/DeviceBindingSheetV2')),
  topBar: { isProfileInMenu: true, hasMenu: true },
};
