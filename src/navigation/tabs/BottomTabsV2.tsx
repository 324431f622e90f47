import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useMoreScreenFlags } from '@/data/session/useMoreScreenFlags';
import { useEntrance } from '../links/entrance';
import { screenLayout } from '../stacks/screenLayout';
import { getBottomTabsV2 } from './getBottomTabsV2';
import { TabBarV2 } from './TabBarV2';
import { useWageAccessWelcome } from './useWageAccessWelcome';

const Tab = createBottomTabNavigator();

export function BottomTabsV2() {
  const { showSpendTab } = useMoreScreenFlags();
  const isLocked = false;
  useWageAccessWelcome(isLocked);
  useEntrance(!isLocked);
  const tabs = getBottomTabsV2({ hasSpend: showSpendTab });
  return (
    <Tab.Navigator
      screenOptions={{ headerShown: false }}
      screenLayout={screenLayout}
      tabBar={({ state, navigation }) => (
        <TabBarV2 state={state} navigation={navigation} tabs={tabs} />
      )}
    >
      {tabs.map(({ name, screen }) => (
        <Tab.Screen key={name} name={name} getComponent={screen} />
      ))}
    </Tab.Navigator>
  );
}
