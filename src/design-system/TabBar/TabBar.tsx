import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { CommonActions } from '@react-navigation/native';
import { layoutPadding } from '../layout/layoutConstants';
import { IS_NARROW_SCREEN } from '../layout/screenSize';
import { TabBarImpl } from './TabBarImpl';
import type { TabOptions } from './TabOptions';

type Descriptor = MaterialTopTabBarProps['descriptors'][string];

/** With more tabs than this, the bar scrolls, because they don't fit side by side on a phone. */
const TABS_THAT_STAND_STILL = 3;

function getOptions({ options, route }: Descriptor): TabOptions {
  const { tabBarLabel, tabBarIcon, tabBarBadge, title } = options;
  return {
    labelText: typeof tabBarLabel === 'string' ? tabBarLabel : (title ?? route.name),
    icon: tabBarIcon,
    badge: tabBarBadge,
    accessibilityLabel: options.tabBarAccessibilityLabel,
    testID: options.tabBarButtonTestID,
  };
}

/** The tab bar for a navigator with tabs at the top. */
export function TabBar({
  state,
  descriptors,
  navigation,
  position,
  layout,
}: MaterialTopTabBarProps) {
  const scrollEnabled = IS_NARROW_SCREEN || state.routes.length > TABS_THAT_STAND_STILL;
  const options = Object.fromEntries(
    Object.entries(descriptors).map(([key, descriptor]) => [key, getOptions(descriptor)]),
  );
  // Changes the tab at once, before the page slides in. The pager's own `jumpTo` changes it only
  // afterwards, and not at all when the animation is interrupted.
  const jumpTo = (key: string) => {
    const route = state.routes.find((candidate) => candidate.key === key);
    if (route) navigation.dispatch({ ...CommonActions.navigate(route), target: state.key });
  };
  return (
    <TabBarImpl
      navigationState={state}
      options={options}
      position={position}
      layout={layout}
      jumpTo={jumpTo}
      scrollEnabled={scrollEnabled}
      gap={scrollEnabled ? layoutPadding : 0}
      tabStyle={scrollEnabled ? { width: 'auto' } : undefined}
      contentContainerStyle={{ paddingHorizontal: layoutPadding }}
      onTabPress={({ route, preventDefault }) => {
        const event = navigation.emit({
          type: 'tabPress',
          target: route.key,
          canPreventDefault: true,
        });
        if (event.defaultPrevented) preventDefault();
      }}
      onTabLongPress={({ route }) => navigation.emit({ type: 'tabLongPress', target: route.key })}
    />
  );
}

/** For the `tabBar` property of a navigator. */
export const renderTabBar = (props: MaterialTopTabBarProps) => <TabBar {...props} />;
