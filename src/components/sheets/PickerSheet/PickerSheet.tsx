import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { BOTTOM_NAVIGATION_SPACING, UXTapZone } from '@/design-system/layout/layoutConstants';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { AppModal } from '../AppModal/AppModal';

type Props = {
  isVisible: boolean;
  title?: string;
  /** One of `images`, before the title. */
  icon?: string;
  onClose: () => void;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** What fields and screens open to let people pick: a titled card at the bottom of the screen. */
export function PickerSheet({ isVisible, title, icon, onClose, children, style }: Props) {
  const { bottom } = useSafeAreaInsets();
  const { t } = useTranslation();
  const text = TextStyles(useAppContext().theme);
  return (
    <AppModal isVisible={isVisible} onClose={onClose} avoidKeyboard>
      <View style={[styles.sheet, { paddingBottom: bottom + BOTTOM_NAVIGATION_SPACING }, style]}>
        <View style={styles.header}>
          {icon ? <Picture source={icon} size={22} /> : null}
          <CustomText
            role="heading"
            text={title}
            numberOfLines={2}
            style={[text.textSemiBold16Blackish, styles.title]}
          />
          <Pressable
            role="button"
            aria-label={t('label.close')}
            hitSlop={UXTapZone}
            onPress={onClose}
            style={({ pressed }) => pressed && styles.pressed}
          >
            <Picture source={images.xClose} size={22} />
          </Pressable>
        </View>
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
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: appColors.BORDER,
  },
  title: { flex: 1 },
  pressed: { opacity: 0.5 },
});
