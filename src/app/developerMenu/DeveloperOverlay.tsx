/*
 * Fills the screen with three swipeable developer tabs: recorded calls, console lines and the
 * choice of environment. The selected tab belongs to `DeveloperMenu`; a swipe and a press on the
 * tab bar both report the new index through `setTab`. Routes and views are matched by position, so
 * the two lists must keep the same order.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabView } from 'react-native-tab-view';
import { getEnvironmentValues } from '@/core/config/developerEnvironment';
import { Button } from '@/design-system/Button/Button';
import { SCREEN_WIDTH } from '@/design-system/layout/screenSize';
import { appColors } from '@/design-system/palette/appColors';
import { TabBarImpl } from '@/design-system/TabBar/TabBarImpl';
import { tabsOptions, tabsStyle } from '@/design-system/TabBar/tabsStyle';
import { isRTL } from '@/design-system/utils/constants';
import { ConsoleDisplay } from './ConsoleDisplay';
import { NetworkRequestsDisplay } from './NetworkRequestsDisplay';
import { ThirdRouteView } from './ThirdRouteView';

type Props = { tab: number; setTab: (tab: number) => void; close: () => void };

/**
 * Each name is at once the route's key and its label.
 */
const ROUTES = ['N/W Calls', 'Console', 'Switch Env'].map((name) => ({ key: name, name }));
const OPTIONS = Object.fromEntries(ROUTES.map(({ key }) => [key, { labelText: key }]));

/**
 * A default export, because `lazyView` loads this module through a bare `import()`.
 */
export default function DeveloperOverlay({ tab, setTab, close }: Props) {
  // Read once per opening, so the list can't change under the finger. Without a table it is empty.
  const [environmentValues] = useState(() => getEnvironmentValues() ?? {});
  // `renderScene` finds the view with `indexOf`, which compares by identity. That works because
  // `navigationState` gets the very objects in `ROUTES`. A press on "Console" takes the other way,
  // from key to index 1.
  const views = [
    <NetworkRequestsDisplay key="calls" />,
    <ConsoleDisplay key="console" />,
    <ThirdRouteView key="environments" environmentValues={environmentValues} close={close} />,
  ];
  return (
    <View style={styles.overlay}>
      <TabView
        navigationState={{ index: tab, routes: ROUTES }}
        onIndexChange={setTab}
        renderScene={({ route }) => views[ROUTES.indexOf(route)]}
        renderTabBar={(props) => (
          <TabBarImpl
            {...props}
            options={OPTIONS}
            jumpTo={(key) => setTab(ROUTES.findIndex((route) => route.key === key))}
          />
        )}
        initialLayout={{ width: SCREEN_WIDTH }}
        direction={isRTL ? 'rtl' : 'ltr'}
        animationEnabled={tabsOptions.animationEnabled}
        style={tabsStyle}
      />
      <Button size="s" text="Close X" onPress={close} style={styles.close} />
    </View>
  );
}

/**
 * `top` must come after the spread, which sets it to 0.
 */
const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    top: 50,
    zIndex: 1000,
    backgroundColor: appColors.WHITE,
  },
  close: { position: 'absolute', bottom: 50, end: 20 },
});
