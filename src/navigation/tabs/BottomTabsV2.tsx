/*
 * Builds the second generation's tab navigator from the entries of `getBottomTabsV2`, leaving out
 * those that don't apply to this person or device, and draws `TabBarV2` as its bar.
 */
import { IS_IPAD } from '@/core/device/IS_IPAD';
import { useMoreScreenFlags } from '@/data/session/useMoreScreenFlags';
import { useTranslation } from '@/i18n/useTranslation';
import { createTabNavigator, type TabBarProps } from './createTabNavigator';
import { getBottomTabsV2 } from './getBottomTabsV2';
import { TabBarV2 } from './TabBarV2';
import { useWageAccessWelcome } from './useWageAccessWelcome';

const Tab = createTabNavigator();

export function BottomTabsV2() {
  const { showSpendTab } = useMoreScreenFlags();
  const { t } = useTranslation();
  const context = { spendEnabled: showSpendTab, isIpad: IS_IPAD };
  // An entry without `visible` stays. On an iPad the spend tab goes even with `showSpendTab` on,
  // which leaves four of five.
  const tabs = getBottomTabsV2(t).filter(({ visible }) => visible?.(context) ?? true);
  useWageAccessWelcome();
  return (
    <Tab.Navigator tabBar={(props: TabBarProps) => <TabBarV2 {...props} />}>
      {tabs.map(({ name, getComponent }) => (
        <Tab.Screen key={name} name={name} getComponent={getComponent} />
      ))}
    </Tab.Navigator>
  );
}
