import type { BottomTabsParams } from '@/core/navigation/RouteParams';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import type { TranslationKey } from '@/i18n/i18n';
import { lazyScreen, type ScreenGetter } from '../stacks/lazyScreen';
import { homeScreen } from './homeScreen';

export type BottomTabEntry = {
  name: keyof BottomTabsParams;
  label: TranslationKey;
  /** A member of `IconEnum`. */
  icon: string;
  screen: ScreenGetter;
  /** Opens this route above the tabs instead of showing a tab. */
  overlayRouteName?: 'MoreScreen';
};

/** Only opens a screen above the tabs, so nothing is ever drawn behind it. */
const nothing: ScreenGetter = () => () => null;

const TABS: readonly BottomTabEntry[] = [
  {
    name: 'HomeScreen',
    label: 'home',
    icon: IconEnum.House,
    screen: homeScreen,
  },
  {
    name: 'AttendanceScreen',
    label: 'attendance',
    icon: IconEnum.Calendar,
    screen: lazyScreen(() => import('@/screens/App/Attendance/AttendanceScreen')),
  },
  {
    name: 'RequestsTabsScreen',
    label: 'requests',
    icon: IconEnum.Inbox,
    screen: lazyScreen(() => import('@/screens/App/RequestsV2/Lists/RequestsV2ListsTabScreen')),
  },
  {
    name: 'SpendTabScreen',
    label: 'spend.module.spend',
    icon: IconEnum.MoneyBillWave,
    screen: lazyScreen(() => import('@/screens/App/Spend/SpendTabScreen')),
  },
  {
    name: 'MoreTabScreen',
    label: 'label.more',
    icon: IconEnum.Bars,
    screen: nothing,
    overlayRouteName: 'MoreScreen',
  },
];

/** The tabs of the second generation, in their order. */
export const getBottomTabsV2 = ({ hasSpend }: { hasSpend: boolean }) =>
  TABS.filter(({ name }) => hasSpend || name !== 'SpendTabScreen');
