import type { MaterialTopTabNavigationProp } from '@react-navigation/material-top-tabs';
import { type ParamListBase, type RouteProp, useNavigationState } from '@react-navigation/native';
import { type ReactElement, useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { focus } from '@/platform/focus';
import { layoutSharedStyles } from '../styles/layoutSharedStyles';
import { useArrival } from './useArrival';

export type TabPageNavigation = MaterialTopTabNavigationProp<ParamListBase>;

type Props = {
  navigation: TabPageNavigation;
  route: RouteProp<ParamListBase>;
  children: ReactElement;
};

/** The pages of all tabs stay mounted side by side. Only that of the open tab can be focused. */
function TabPage({ navigation, route, children }: Props) {
  const open = useNavigationState(({ routes, index }) => routes[index]?.key);
  const page = useNavigationState(({ routes }) => routes.findIndex(({ key }) => key === route.key));
  useArrival(navigation, page, () => {
    if (open !== route.key) navigation.jumpTo(route.name, route.params);
  });
  // A page that was swiped in can be pressed at once, even before its tab is open.
  const [swipedFrom, setSwipedFrom] = useState<string>();
  if (swipedFrom && swipedFrom !== open) setSwipedFrom(undefined);
  const startSwipe = useEffectEvent(() => setSwipedFrom(open));
  useEffect(() => navigation.addListener('swipeStart', () => startSwipe()), [navigation]);
  return (
    <View style={layoutSharedStyles.flex} {...focus.leaveOut(open !== route.key && !swipedFrom)}>
      {children}
    </View>
  );
}

/** For the `screenLayout` property of a navigator with tabs at the top. */
export const renderTabPage = (props: Props) => <TabPage {...props} />;
