import { View } from 'react-native';
import { useThemedBackgroundStyles } from '@/design-system/layout/useThemedBackgroundStyles';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { DeferredDeviceBindingSheet } from './DeferredDeviceBindingSheet';

/** All that a person sees on a device that the service refuses. */
export function BlockedAppEmptyScreenWithModal() {
  const { themedStyles } = useThemedBackgroundStyles();
  return (
    <View style={[layoutSharedStyles.flex, themedStyles.primaryBG]}>
      <DeferredDeviceBindingSheet />
    </View>
  );
}
