import type { ComponentType } from 'react';
import type { AppStackParams } from '@/core/navigation/RouteParams';
import type { TopBarSettings } from '@/core/navigation/TopBarContext';
import type { AuthUserState } from '@/data/session/AuthUserState';
import type { ScreenGetter } from '../stacks/lazyScreen';
import type { StackRoute } from '../stacks/RouteTable';

export type TabName =
  | 'HomeScreen'
  | 'AttendanceScreen'
  | 'RequestsTabsScreen'
  | 'SpendTabScreen'
  | 'TeamScreen'
  | 'ProfileScreen';

/**
 * Everything that differs between the two generations, except for the screens in the route tables.
 * Both records are part of the first script, so their screens load lazily.
 */
export type Generation = {
  getScreen: (route: StackRoute) => ScreenGetter;
  /** The screens of the bottom tabs. `HomeScreen` is loaded during the start. */
  tabs: Readonly<Record<TabName, ScreenGetter>>;
  /**
   * Requests home's data while the stored session is still being checked. If this returns a
   * promise, the client waits for it before it opens.
   */
  prefetchHome: (session: AuthUserState) => unknown;
  /**
   * The route that the app opens with. Called only once: a later change of time or punches must not
   * move the person to another screen.
   */
  getFirstRoute: () => keyof AppStackParams;
  /**
   * Routes that most people open on each visit. Their scripts are loaded in advance, in this order.
   */
  everydayRoutes: readonly (keyof AppStackParams)[];
  topBar: TopBarSettings;
  /** Says why the service has blocked this device. */
  DeviceBindingSheet: ComponentType;
  /** Rendered above every screen of the app. */
  Overlay?: ComponentType;
};
