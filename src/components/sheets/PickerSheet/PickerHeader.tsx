/*
 * Lays out an optional picture, the title with an optional subtitle, and a close button in one row
 * above the content of a picker. It keeps no state: a press on the cross only calls `onClose`, and
 * the owner then hides the sheet.
 */
import { StyleSheet, View } from 'react-native';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { UXTapZone } from '@/design-system/layout/layoutConstants';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { KeptClear } from '@/design-system/Toast/KeptClear';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';

type Props = {
  /**
   * The heading is rendered even without a title, which keeps the cross at the end of the row. A
   * long title is cut off after four lines.
   */
  title?: string;
  /** Shown below the title. */
  subtitle?: string;
  /** One of `images`, shown before the title. */
  icon?: string;
  onClose: () => void;
};

/** The title of a `PickerSheet`, with a close button. */
export function PickerHeader({ title, subtitle, icon, onClose }: Props) {
  const { t } = useTranslation();
  // Built from the current theme on each render, so the texts follow a change of theme.
  const text = TextStyles(useAppContext().theme);
  return (
    <KeptClear style={styles.header}>
      {icon ? <Picture source={icon} size={22} /> : null}
      <View style={styles.texts}>
        <CustomText
          role="heading"
          text={title}
          numberOfLines={4}
          style={text.textSemiBold16Blackish}
        />
        {subtitle ? <CustomText text={subtitle} style={text.textReg14Gray600} /> : null}
      </View>
      <Pressable
        role="button"
        aria-label={t('label.close')}
        hitSlop={UXTapZone}
        onPress={onClose}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <Picture source={images.xClose} size={22} />
      </Pressable>
    </KeptClear>
  );
}

/**
 * `texts` takes the width that the picture and the cross leave, so a long title wraps instead of
 * pushing the cross out of the row.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: appColors.BORDER,
  },
  texts: { flex: 1 },
  pressed: { opacity: 0.5 },
});
