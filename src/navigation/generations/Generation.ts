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
 * What the client shows in one of its two generations, apart from the routes' own tables. The first script
 * holds both records, so their screens load lazily.
 */
export type Generation = {
  getScreen: (route: StackRoute) => ScreenGetter;
  /** What the bottom tabs show. `HomeScreen` is fetched while the client still starts. */
  tabs: Readonly<Record<TabName, ScreenGetter>>;
  /**
   * Asks for home's data while the session that the device kept still loads. Where it answers a promise,
   * the client waits for it before it opens.
   */
  prefetchHome: (session: AuthUserState) => unknown;
  /** What the app opens with. Asked once: later hours and punches must not move the person away. */
  getFirstRoute: () => keyof AppStackParams;
  /** What most visits open, fetched ahead in this order. */
  everydayRoutes: readonly (keyof AppStackParams)[];
  topBar: TopBarSettings;
  /** Tells why the service holds this device back. */
  DeviceBindingSheet: ComponentType;
  /** Lies over every screen of the app. */
  Overlay?: ComponentType;
};
