/*
 * Draws the top bar of an inbox: a back button that contains the title, an optional button to mark
 * all as read and a settings button. The parent owns the data and passes in whether anything is
 * unread and whether marking is running. Only going back is handled here, through the navigation;
 * the other presses are handed to the parent's callbacks.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { drawings } from '@/design-system/images/drawings';
import { gearSix } from '@/design-system/images/glyphs/things';
import { IconCreator } from '@/design-system/images/IconCreator';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { direction } from '@/platform/direction';

type Props = {
  /**
   * Trimmed and cut to one line. It lies inside the back button, so a press on the title goes back
   * too.
   */
  title: string;
  /** Whether "mark all as read" is shown. */
  hasUnread: boolean;
  /**
   * While true, the button is faded, reported as busy and disabled, so a second press can't call
   * `onMarkAll` again. It has no effect when `hasUnread` is false, as the button isn't rendered
   * then.
   */
  isMarking: boolean;
  onMarkAll: () => void;
  /**
   * Called on each press of the gear icon, which is shown whether or not anything is unread.
   */
  onPressSettingsIcon: () => void;
  /** The prefix of the test ids: "announcement" gives "announcement-back-button" and so on. */
  testIdPrefix?: string;
};

/**
 * The header of the inboxes, with buttons to go back, to mark all as read and to open the push
 * settings.
 */
export function InboxHeader({
  title,
  hasUnread,
  isMarking,
  onMarkAll,
  onPressSettingsIcon,
  testIdPrefix = 'notification',
}: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // Text styles are built from the current theme, while the icons and the background take fixed
  // colours from `appColors`.
  const text = TextStyles(useAppContext().theme);
  // The bottom edge is left out, because the content follows directly below and an inset there
  // would leave a gap. The arrow is flipped in right-to-left layouts, where back points the other
  // way.
  return (
    <SafeAreaView edges={['top', 'right', 'left']} style={styles.area}>
      <View style={styles.bar}>
        <Pressable
          role="button"
          aria-label={t('back')}
          testID={`${testIdPrefix}-back-button`}
          onPress={() => navigation.goBack()}
          style={({ pressed }) => [styles.back, pressed && styles.faded]}
        >
          <IconCreator
            Icon={drawings.arrowLeft}
            size={20}
            color={appColors.UtilityGray500}
            style={direction.isRTL && layoutSharedStyles.flipX}
          />
          <CustomText
            role="heading"
            text={title.trim()}
            numberOfLines={1}
            style={[text.textSemiBold20GrayModern800, styles.title]}
          />
        </Pressable>
        {hasUnread ? (
          <Pressable
            role="button"
            aria-busy={isMarking}
            disabled={isMarking}
            onPress={onMarkAll}
            style={({ pressed }) => [styles.action, (pressed || isMarking) && styles.faded]}
          >
            <CustomText
              text={t('label.mark_all_as_read')}
              numberOfLines={2}
              style={[text.textMedium14GrayUtility700, styles.markAll]}
            />
          </Pressable>
        ) : null}
        <Pressable
          role="button"
          aria-label={t('notifications_settings')}
          testID={`${testIdPrefix}-settings-icon`}
          onPress={onPressSettingsIcon}
          style={({ pressed }) => [styles.action, pressed && styles.faded]}
        >
          <IconCreator Icon={gearSix} size={24} color={appColors.GrayUtility700} />
        </Pressable>
      </View>
    </SafeAreaView>
  );
}

/**
 * The back button takes all the width that the actions leave, and its title shrinks before it
 * could push them out. Each action is at least 44 by 44, so the gear of 24 has 10 to press on
 * every side.
 */
const styles = StyleSheet.create({
  area: { backgroundColor: appColors.WHITE },
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 50, paddingStart: 16 },
  back: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  title: { flexShrink: 1 },
  action: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  // Narrow enough to break the label into two lines and leave room for the title.
  markAll: { maxWidth: 68, lineHeight: 18, textAlign: 'center' },
  faded: { opacity: 0.5 },
});
