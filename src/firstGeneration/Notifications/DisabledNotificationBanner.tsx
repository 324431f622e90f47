/*
 * Draws a note with an icon, a text, a link to the settings and a close button. It keeps no state
 * of its own: both presses are handed to the parent, which decides what happens next.
 */
import { StyleSheet, View } from 'react-native';
import { x } from '@/design-system/images/glyphs/arrows';
import { warningCircle } from '@/design-system/images/glyphs/things';
import { IconCreator } from '@/design-system/images/IconCreator';
import { UXTapZone } from '@/design-system/layout/layoutConstants';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';

/**
 * `onDismiss` does not hide the banner by itself. The parent has to stop rendering it, and also
 * has to remember the dismissal if it should last.
 */
type Props = { onOpenSettings: () => void; onDismiss: () => void };

/** Says that push messages are switched off for the kinds of notification in the open tab. */
export function DisabledNotificationBanner({ onOpenSettings, onDismiss }: Props) {
  const { t } = useTranslation();
  const text = TextStyles(useAppContext().theme);
  // The close button holds nothing but an icon, so its `aria-label` is what a screen reader can
  // announce. Both buttons are small, and `hitSlop` widens the area that reacts to a press without
  // changing the layout.
  return (
    <View role="note" style={styles.box}>
      <View style={styles.sign}>
        <IconCreator Icon={warningCircle} size={22} color={appColors.UtilityBlueLight500} />
      </View>
      <View style={styles.texts}>
        <CustomText
          text={t('communication.notifications_have_been_disabled')}
          style={text.textRegular14GrayUtility700}
        />
        <Pressable role="button" hitSlop={UXTapZone} onPress={onOpenSettings} style={styles.link}>
          <CustomText text={t('label.open_settings')} style={text.textSemiBold14GrayUtility700} />
        </Pressable>
      </View>
      <Pressable
        role="button"
        aria-label={t('label.close')}
        hitSlop={UXTapZone}
        onPress={onDismiss}
      >
        <IconCreator Icon={x} size={20} color={appColors.GrayUtility700} />
      </Pressable>
    </View>
  );
}

/**
 * `texts` takes the width left between the icon and the close button, so a long translation wraps
 * instead of pushing the button out. `link` is aligned to the start because a column stretches its
 * children by default, which would make the empty space beside the words pressable too. `sign` is
 * a circle: its radius of 20 is half of its side of 40.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: 12,
    marginBottom: 12,
    padding: 12,
    borderRadius: 8,
    borderWidth: 0.5,
    borderColor: appColors.BlueLight400,
    backgroundColor: appColors.Blue50,
  },
  sign: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: appColors.WHITE,
  },
  texts: { flex: 1, gap: 8 },
  link: { alignSelf: 'flex-start' },
});
