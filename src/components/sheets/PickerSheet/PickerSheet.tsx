import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BOTTOM_NAVIGATION_SPACING } from '@/design-system/layout/layoutConstants';
import { appColors } from '@/design-system/palette/appColors';
import { AppModal } from '../AppModal/AppModal';
import { PickerHeader } from './PickerHeader';

type Props = {
  isVisible: boolean;
  title?: string;
  /** Shown below the title. */
  subtitle?: string;
  /** One of `images`, shown before the title. */
  icon?: string;
  onClose: () => void;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/**
 * A titled card at the bottom of the screen, in which a field or screen lets the person choose a
 * value.
 */
export function PickerSheet({ isVisible, title, subtitle, icon, onClose, children, style }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <AppModal isVisible={isVisible} onClose={onClose} avoidKeyboard>
      <View style={[styles.sheet, { paddingBottom: bottom + BOTTOM_NAVIGATION_SPACING }, style]}>
        <PickerHeader icon={icon} title={title} subtitle={subtitle} onClose={onClose} />
        {children}
      </View>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    backgroundColor: appColors.WHITE,
    borderTopStartRadius: 15,
    borderTopEndRadius: 15,
  },
});
