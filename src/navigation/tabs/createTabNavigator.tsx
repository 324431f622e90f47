import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type NavigationHelpers,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import { Activity, type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeScreen } from '@/components/frames/SafeScreen/SafeScreen';
import { outOfSight } from '@/platform/outOfSight';
import { useTabsAhead } from './useTabsAhead';

type State = TabNavigationState<ParamListBase>;
type Events = { tabPress: { data: undefined; canPreventDefault: true } };

export type TabBarProps = {
  state: State;
  navigation: NavigationHelpers<ParamListBase, Events>;
};

type Props = DefaultNavigatorOptions<ParamListBase, undefined, State, object, Events, unknown> & {
  tabBar: (props: TabBarProps) => ReactElement;
};

/**
 * Keeps opened tabs mounted. A tab that hasn't been opened yet may be rendered in advance, but its
 * effects don't run, so it sends no requests and no analytics. The library's own tab navigator
 * would add a tab bar and headers that aren't used, and slow down the start.
 */
function Tabs({ tabBar, ...props }: Props) {
  const { state, navigation, descriptors, render } = useNavigationBuilder<
    State,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    object,
    Events
  >(TabRouter, props);
  const shown = state.routes[state.index]?.key ?? '';
  const [opened, setOpened] = useState<readonly string[]>([shown]);
  if (!opened.includes(shown)) setOpened([...opened, shown]);
  const ahead = useTabsAhead();
  return render(
    <>
      <View style={styles.tabs}>
        {state.routes.map(({ key, name }) => (
          <View key={key} style={[styles.tab, key !== shown && styles.hidden]}>
            {(opened.includes(key) || ahead.includes(name)) && (
              <Activity mode={opened.includes(key) ? 'visible' : 'hidden'}>
                <SafeScreen>{descriptors[key]?.render()}</SafeScreen>
              </Activity>
            )}
          </View>
        ))}
      </View>
      {tabBar({ state, navigation })}
    </>,
  );
}

const styles = StyleSheet.create({
  // The first generation's bar doesn't float, so it takes its height from the tabs.
  tabs: { flex: 1 },
  tab: StyleSheet.absoluteFill,
  hidden: outOfSight,
});

export const createTabNavigator = createNavigatorFactory(Tabs);
