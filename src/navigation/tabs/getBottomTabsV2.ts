import { IconEnum } from '@/design-system/Icon/IconEnum';
import type { Translate } from '@/i18n/i18n';
import type { TabName } from '../generations/Generation';
import { secondGeneration } from '../generations/secondGeneration';
import type { ScreenGetter } from '../stacks/lazyScreen';

type VisibilityContext = { spendEnabled: boolean; isIpad: boolean };

export type BottomTabEntry = {
  name: TabName | 'MoreTabScreen';
  label: string;
  /** A member of `IconEnum`. */
  icon: string;
  getComponent: ScreenGetter;
  /** Whether the tab is shown; by default always. */
  visible?: (context: VisibilityContext) => boolean;
  /** Opens `overlayRouteName` above the tabs instead of showing a tab. */
  isOverlay?: boolean;
  overlayRouteName?: 'MoreScreen';
};

/** This tab opens a screen above the tabs and never shows content of its own. */
const MoreTabScreen = () => null;

/** The tabs of the second generation, in their order. */
export const getBottomTabsV2 = (t: Translate): BottomTabEntry[] => [
  {
    name: 'HomeScreen',
    label: t('home'),
    icon: IconEnum.House,
    getComponent: secondGeneration.tabs.HomeScreen,
  },
  {
    name: 'AttendanceScreen',
    label: t('attendance'),
    icon: IconEnum.Calendar,
    getComponent: secondGeneration.tabs.AttendanceScreen,
  },
  {
    name: 'RequestsTabsScreen',
    label: t('requests'),
    icon: IconEnum.Inbox,
    getComponent: secondGeneration.tabs.RequestsTabsScreen,
  },
  {
    name: 'SpendTabScreen',
    label: t('spend.module.spend'),
    icon: IconEnum.MoneyBillWave,
    getComponent: secondGeneration.tabs.SpendTabScreen,
    visible: ({ spendEnabled, isIpad }) => spendEnabled && !isIpad,
  },
  {
    name: 'MoreTabScreen',
    label: t('label.more'),
    icon: IconEnum.Bars,
    getComponent: () => MoreTabScreen,
    isOverlay: true,
    overlayRouteName: 'MoreScreen',
  },
];
