import { lazyView } from '@/core/loading/lazyView';
import type { Generation } from '@/navigation/generations/Generation';
import { second } from '@/navigation/generations/second';
import { lazyScreen } from '@/navigation/stacks/lazyScreen';
import { DeferredNewTeamRequestModal } from './DeferredNewTeamRequestModal';
import { getFirstRoute } from './getFirstRoute';
import { prefetchFirstHome } from './prefetchHome';

/** What has no older look is the second generation's. */
export const first: Generation = {
  getScreen: ({ screen, first = screen }) => first,
  tabs: {
    HomeScreen: lazyScreen(() => import('../Home/HomeScreen')),
    AttendanceScreen: second.tabs.AttendanceScreen,
    RequestsTabsScreen: lazyScreen(() => import('../Requests/lists/RequestsTabsScreen')),
    SpendTabScreen: second.tabs.SpendTabScreen,
    TeamScreen: lazyScreen(() => import('../Team/TeamScreen')),
    ProfileScreen: lazyScreen(() => import('../Profile/ProfileScreen')),
  },
  prefetchHome: prefetchFirstHome,
  getFirstRoute,
  everydayRoutes: second.everydayRoutes,
  DeviceBindingSheet: lazyView(() => import('../Auth/DeviceBinding/DeviceBindingSheet')),
  topBar: { isProfileInMenu: false, hasMenu: false },
  Overlay: DeferredNewTeamRequestModal,
};
