import { ScreenFallback } from '@/components/frames/ScreenFallback/ScreenFallback';
import { useBiometricLock } from '@/core/biometrics/useBiometricLock';
import { lazyView } from '@/core/loading/lazyView';
import { useMoreScreenFlags } from '@/data/session/useMoreScreenFlags';
import { useGeneration } from '../generations/useGeneration';
import { useEntrance } from '../links/entrance';
import type { ScreenGetter } from '../stacks/lazyScreen';
import { createTabNavigator, type TabBarProps } from './createTabNavigator';
import { getBottomTabsV2 } from './getBottomTabsV2';
import { TabBarV2 } from './TabBarV2';
import { useWageAccessWelcome } from './useWageAccessWelcome';

const BioMetricScreen = lazyView(
  () => import('@/screens/Auth/BioMetricScreen/BioMetricScreen'),
  ScreenFallback,
);
const Tab = createTabNavigator();

/** Only opens a screen above the tabs, so nothing is ever drawn behind it. */
const nothing: ScreenGetter = () => () => null;

export function BottomTabsV2() {
  const { showSpendTab } = useMoreScreenFlags();
  const screens = { ...useGeneration().tabs, MoreTabScreen: nothing };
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
      {tabs.map(({ name }) => (
        <Tab.Screen key={name} name={name} getComponent={screens[name]} />
      ))}
    </Tab.Navigator>
  );
}
