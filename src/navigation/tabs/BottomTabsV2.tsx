import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { ScreenFallback } from '@/components/ScreenFallback/ScreenFallback';
import { useBiometricLock } from '@/core/biometrics/useBiometricLock';
import { lazyView } from '@/core/loading/lazyView';
import { useMoreScreenFlags } from '@/data/session/useMoreScreenFlags';
import { useEntrance } from '../links/entrance';
import { getBottomTabsV2 } from './getBottomTabsV2';
import { TabBarV2 } from './TabBarV2';
import { useWageAccessWelcome } from './useWageAccessWelcome';

const BioMetricScreen = lazyView(
  () => import('@/screens/Auth/BioMetricScreen/BioMetricScreen'),
  ScreenFallback,
);
const Tab = createBottomTabNavigator();

export function BottomTabsV2() {
  const { showSpendTab } = useMoreScreenFlags();
  const [isLocked, setIsLocked] = useBiometricLock();
  useWageAccessWelcome(isLocked);
  useEntrance(!isLocked);
  const tabs = getBottomTabsV2({ hasSpend: showSpendTab });
  if (isLocked) {
    return <BioMetricScreen handleBottomsheetClose={setIsLocked} />;
  }
  return (
    <Tab.Navigator
      screenOptions={{ headerShown: false }}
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
