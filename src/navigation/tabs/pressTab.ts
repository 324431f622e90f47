import { CommonActions } from '@react-navigation/native';
import type { TabBarProps } from './createTabNavigator';

/** Shows a tab, unless its screen handles the press itself, for example by scrolling to the top. */
export function pressTab({ state, navigation }: TabBarProps, index: number): void {
  const route = state.routes[index];
  if (!route) return;
  const { defaultPrevented } = navigation.emit({
    type: 'tabPress',
    target: route.key,
    canPreventDefault: true,
  });
  if (defaultPrevented || index === state.index) return;
  navigation.dispatch({ ...CommonActions.navigate(route.name), target: state.key });
}
