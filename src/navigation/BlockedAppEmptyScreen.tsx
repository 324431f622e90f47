import { View } from 'react-native';
import { useThemedBackgroundStyles } from '@/design-system/layout/useThemedBackgroundStyles';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';

/** The empty screen behind the sheet that says that the device is blocked. */
export function BlockedAppEmptyScreen() {
  const { themedStyles } = useThemedBackgroundStyles();
  return <View style={[layoutSharedStyles.flex, themedStyles.primaryBG]} />;
}
