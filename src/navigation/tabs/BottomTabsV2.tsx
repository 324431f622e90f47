import { ScreenFallback } from '@/components/frames/ScreenFallback/ScreenFallback';
import { useBiometricLock } from '@/core/biometrics/useBiometricLock';
import { IS_IPAD } from '@/core/device/IS_IPAD';
import { lazyView } from '@/core/loading/lazyView';
import { useMoreScreenFlags } from '@/data/session/useMoreScreenFlags';
import { useTranslation } from '@/i18n/useTranslation';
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

export function BottomTabsV2() {
  const { showSpendTab } = useMoreScreenFlags();
  const screens: Partial<Record<string, ScreenGetter>> = useGeneration().tabs;
  const [isLocked, setIsLocked] = useBiometricLock();
  useWageAccessWelcome();
  useEntrance(!isLocked);
  const { t } = useTranslation();
  const context = { spendEnabled: showSpendTab, isIpad: IS_IPAD };
  const tabs = getBottomTabsV2(t).filter(({ visible }) => visible?.(context) ?? true);
  if (isLocked) {
    return <BioMetricScreen handleBottomsheetClose={setIsLocked} />;
  }
  return (
    <Tab.Navigator tabBar={(props: TabBarProps) => <TabBarV2 {...props} />}>
      {tabs.map(({ name, getComponent }) => (
        <Tab.Screen key={name} name={name} getComponent={screens[name] ?? getComponent} />
      ))}
    </Tab.Navigator>
  );
}
