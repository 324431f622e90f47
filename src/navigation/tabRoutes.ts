import type { BottomTabsParams } from '@/core/navigation/RouteParams';
import type { ScreenGetter } from './lazyScreen';
import { placeholder } from './placeholder';

type Tabs<Name extends keyof BottomTabsParams> = { readonly [Tab in Name]: ScreenGetter };

/** The tabs of the second generation; More only opens a screen above them. */
export const TABS_V2: Tabs<
  'HomeScreen' | 'AttendanceScreen' | 'RequestsTabsScreen' | 'SpendTabScreen'
> = {
  HomeScreen: placeholder,
  AttendanceScreen: placeholder,
  RequestsTabsScreen: placeholder,
  SpendTabScreen: placeholder,
};
