/*
 * Draws the second generation's tab bar over the screens, with a gradient behind it. The
 * navigator's state decides which buttons appear, while `getBottomTabsV2` supplies their icons and
 * labels. A press is tracked first, then either opens a route above the tabs or goes to
 * `pressTab`, which lets the screen react before the tab changes.
 */
import { BlurView } from 'expo-blur';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createMoves } from '@/core/navigation/createMoves';
import type { AppStackParams } from '@/core/navigation/RouteParams';
import { useAnalytics } from '@/core/telemetry/useAnalytics';
import { LinearGradient } from '@/design-system/images/LinearGradient';
import { PAGE_FADE } from '@/design-system/layout/pageCover';
import {
  getTabBarBottomPosition,
  TAB_BAR_MIN_HEIGHT,
  TAB_BAR_PADDING_VERTICAL,
} from '@/design-system/layout/tabBarLayout';
import { appColors } from '@/design-system/palette/appColors';
import { useTranslation } from '@/i18n/useTranslation';
import type { TabBarProps } from './createTabNavigator';
import { type BottomTabEntry, getBottomTabsV2 } from './getBottomTabsV2';
import { pressTab } from './pressTab';
import { TabBarButton } from './TabBarButton';

/** Height of the fade above the bar. */
const FADE = 24;

const styles = StyleSheet.create({
  fade: { position: 'absolute', start: 0, end: 0, bottom: 0, zIndex: 1000, pointerEvents: 'none' },
  place: {
    position: 'absolute',
    start: 4,
    end: 4,
    zIndex: 1000,
    borderRadius: 20,
    // Keeps the bar's edge visible on white pages.
    boxShadow: '0 0 0 1px rgba(16, 16, 20, 0.05), 0 6px 20px rgba(16, 16, 20, 0.1)',
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: TAB_BAR_MIN_HEIGHT,
    padding: TAB_BAR_PADDING_VERTICAL,
    borderRadius: 20,
    overflow: 'hidden',
  },
  tint: { ...StyleSheet.absoluteFill, backgroundColor: appColors.SYS_PAGE_BG },
});

/** Floats over the screens, which fade out behind it. */
export function TabBarV2(props: TabBarProps) {
  const { state, navigation } = props;
  const { t } = useTranslation();
  // This list is unfiltered, unlike the navigator's routes. A hidden tab has no route, so it gets
  // no button here.
  const tabs = getBottomTabsV2(t);
  const { trackEvent } = useAnalytics();
  const bottom = getTabBarBottomPosition(useSafeAreaInsets());

  // `index` counts the navigator's routes, not the entries of `tabs`, because `pressTab` looks it
  // up in `state.routes`. Without the spend tab, for example, "more" is route 3 but entry 4.
  const press = ({ name, isOverlay, overlayRouteName }: BottomTabEntry, index: number) => {
    void trackEvent('bottom_tab_pressed', { tab: name, timeStamp: String(Date.now() / 1000) });
    // An overlay returns before `pressTab`, so its empty tab is never selected and the current one
    // stays visible beneath the opened screen.
    if (isOverlay && overlayRouteName) {
      createMoves<AppStackParams>(navigation.dispatch).navigate(overlayRouteName);
      return;
    }
    pressTab(props, index);
  };

  // The gradient reaches from the screen's bottom edge to `FADE` above the bar's minimum height:
  // with `bottom` at 20 it is 44 points higher than `TAB_BAR_MIN_HEIGHT`. It ignores touches, so
  // the page under it can still be pressed.
  return (
    <>
      <LinearGradient
        colors={PAGE_FADE}
        locations={[0, 0.6]}
        style={[styles.fade, { height: bottom + TAB_BAR_MIN_HEIGHT + FADE }]}
      />
      <View style={[styles.place, { bottom }]} pointerEvents="box-none">
        <View style={styles.bar}>
          <BlurView intensity={80} tint="light" style={StyleSheet.absoluteFill} />
          <View style={styles.tint} />
          {state.routes.map(({ key, name }, index) => {
            const tab = tabs.find((entry) => entry.name === name);
            return (
              tab && (
                <TabBarButton
                  key={key}
                  icon={tab.icon}
                  label={tab.label}
                  isSelected={!tab.isOverlay && index === state.index}
                  onPress={() => press(tab, index)}
                />
              )
            );
          })}
        </View>
      </View>
    </>
  );
}
