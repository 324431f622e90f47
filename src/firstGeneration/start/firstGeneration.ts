/*
 * Assembles what the app needs to run the first generation: its tabs, start and overlay. Its own
 * screens are given as import functions, so their scripts load separately, whereas the code for
 * the start is imported directly. What is taken from `secondGeneration` is shared, not copied, so
 * a change there applies here too.
 */
import { lazyView } from '@/core/loading/lazyView';
import type { Generation } from '@/navigation/generations/Generation';
import { secondGeneration } from '@/navigation/generations/secondGeneration';
import { lazyScreen } from '@/navigation/stacks/lazyScreen';
import { getFirstRoute } from './getFirstRoute';
import { Overlay } from './Overlay';
import { prefetchHome } from './prefetchHome';

/** Screens and settings that the first generation lacks are those of the second. */
export const firstGeneration: Generation = {
  // The default applies when a screen names no first-generation version.
  getScreen: ({ screen, firstGeneration: own = screen }) => own,
  tabs: {
    HomeScreen: lazyScreen(() => import('../Home/HomeScreen')),
    AttendanceScreen: secondGeneration.tabs.AttendanceScreen,
    RequestsTabsScreen: lazyScreen(() => import('../Requests/lists/RequestsTabsScreen')),
    SpendTabScreen: secondGeneration.tabs.SpendTabScreen,
    TeamScreen: lazyScreen(() => import('../Team/TeamScreen')),
    ProfileScreen: lazyScreen(() => import('../Profile/ProfileScreen')),
  },
  prefetchHome,
  getFirstRoute,
  everydayRoutes: secondGeneration.everydayRoutes,
  DeviceBindingSheet: lazyView(() => import('../Auth/DeviceBinding/DeviceBindingSheet')),
  topBar: { isProfileInMenu: false, hasMenu: false },
  Overlay,
};
