import { View } from 'react-native';
import { useThemedBackgroundStyles } from '@/design-system/layout/useThemedBackgroundStyles';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';

/** What lies behind the sheet on a device that the service refuses. */
export function BlockedAppEmptyScreen() {
  const { themedStyles } = useThemedBackgroundStyles();
  return <View style={[layoutSharedStyles.flex, themedStyles.primaryBG]} />;
}
