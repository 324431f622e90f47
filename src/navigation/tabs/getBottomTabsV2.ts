import { IconEnum } from '@/design-system/Icon/IconEnum';
import type { TranslationKey } from '@/i18n/i18n';
import type { TabName } from '../generations/Generation';

export type BottomTabEntry = {
  name: TabName | 'MoreTabScreen';
  label: TranslationKey;
  /** A member of `IconEnum`. */
  icon: string;
  /** Opens this route above the tabs instead of showing a tab. */
  overlayRouteName?: 'MoreScreen';
};

const TABS: readonly BottomTabEntry[] = [
  {
    name: 'HomeScreen',
    label: 'home',
    icon: IconEnum.House,
  },
  {
    name: 'AttendanceScreen',
    label: 'attendance',
    icon: IconEnum.Calendar,
  },
  {
    name: 'RequestsTabsScreen',
    label: 'requests',
    icon: IconEnum.Inbox,
  },
  {
    name: 'SpendTabScreen',
    label: 'spend.module.spend',
    icon: IconEnum.MoneyBillWave,
  },
  {
    name: 'MoreTabScreen',
    label: 'label.more',
    icon: IconEnum.Bars,
    overlayRouteName: 'MoreScreen',
  },
];

/** The tabs of the second generation, in their order. */
export const getBottomTabsV2 = ({ hasSpend }: { hasSpend: boolean }) =>
  TABS.filter(({ name }) => hasSpend || name !== 'SpendTabScreen');
