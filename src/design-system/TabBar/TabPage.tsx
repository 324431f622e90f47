import { type ParamListBase, type RouteProp, useNavigationState } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { focus } from '@/platform/focus';
import { layoutSharedStyles } from '../styles/layoutSharedStyles';

type Props = { route: RouteProp<ParamListBase>; children: ReactElement };

/** The pages of all tabs stay mounted side by side. Only that of the open tab can be focused. */
function TabPage({ route, children }: Props) {
  const isOpen = useNavigationState(({ routes, index }) => routes[index]?.key === route.key);
  return (
    <View style={layoutSharedStyles.flex} {...focus.leaveOut(!isOpen)}>
      {children}
    </View>
  );
}

/** For the `screenLayout` property of a navigator with tabs at the top. */
export const renderTabPage = ({ route, children }: Props) => (
  <TabPage route={route}>{children}</TabPage>
);
