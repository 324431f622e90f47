import { ScreenFallback } from '@/components/frames/ScreenFallback/ScreenFallback';
import { useBiometricLock } from '@/core/biometrics/useBiometricLock';
import { lazyView } from '@/core/loading/lazyView';
import { useMoreScreenFlags } from '@/data/session/useMoreScreenFlags';
import { useEntrance } from '../links/entrance';
import { createTabNavigator, type TabBarProps } from './createTabNavigator';
import { getBottomTabsV2 } from './getBottomTabsV2';
import { TabBarV2 } from './TabBarV2';
import { useWageAccessWelcome } from './useWageAccessWelcome';

const BioMetricScreen = lazyView(
  () => import('@/screens/Auth/BioMetricScreen/BioMetricScreen'),
  ScreenFallback,
);
const Tab = createTabNavigator();

export function BottomTabsV2() {
  const { showSpendTab } = useMoreScreenFlags();
  const [isLocked, setIsLocked] = useBiometricLock();
  useWageAccessWelcome();
  useEntrance(!isLocked);
  const tabs = getBottomTabsV2({ hasSpend: showSpendTab });
  if (isLocked) {
    return <BioMetricScreen handleBottomsheetClose={setIsLocked} />;
  }
  return (
    <Tab.Navigator
      tabBar={({ state, navigation }: TabBarProps) => (
        <TabBarV2 state={state} navigation={navigation} tabs={tabs} />
      )}
    >
      {tabs.map(({ name, screen }) => (
        <Tab.Screen key={name} name={name} getComponent={screen} />
      ))}
    </Tab.Navigator>
  );
}
