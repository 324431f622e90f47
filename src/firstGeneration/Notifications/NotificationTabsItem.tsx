/*
 * Draws one inbox row as a card with a picture, a single line of text, the age and a paperclip
 * when there is an attachment. The picture follows the tabType given by the list, while the text
 * and its font follow the category of the notification itself. Every row can be pressed, with or
 * without a title, and hands the whole notification to onPress.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { InboxNotification } from '@/data/notifications/InboxNotification';
import type { NotificationTabType } from '@/data/notifications/notificationCategories';
import { envelopeSimple, paperclip } from '@/design-system/images/glyphs/documents';
import { confetti } from '@/design-system/images/glyphs/things';
import { IconCreator } from '@/design-system/images/IconCreator';
import { UserAvatar } from '@/design-system/images/UserAvatar';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { Pressable } from '@/platform/pressable';
import { LegacyCard } from '../widgets/LegacyCard/LegacyCard';
import { useAge } from '../widgets/useAge';
import { getNotificationText, hasTitle } from './getNotificationText';

type Props = {
  notificationData: InboxNotification;
  /**
   * In a tab with a fixed type this is the type of the tab, and otherwise it is derived from the
   * category of the row. It affects only the picture.
   */
  tabType: NotificationTabType;
  onPress: (notification: InboxNotification) => void;
};

/**
 * A row of the inbox with a tab for announcements. Unread notifications have a white background.
 */
export function NotificationTabsItem({ notificationData, tabType, onPress }: Props) {
  const text = TextStyles(useAppContext().theme);
  const { attachment, created_at, employee, is_read } = notificationData;
  const age = useAge(created_at);
  // Types without an entry fall through to the avatar below: celebration shows confetti,
  // announcement shows an envelope, and request shows the picture of the employee.
  const signs: Partial<Record<NotificationTabType, ReactNode>> = {
    celebration: <Sign icon={confetti} background={appColors.UtilityOrange50} />,
    announcement: <Sign icon={envelopeSimple} background={appColors.Blue50} />,
  };
  // The press effect is on the Pressable and not on the card, so the whole row fades, including
  // picture and text.
  return (
    <Pressable
      role="button"
      onPress={() => onPress(notificationData)}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <LegacyCard containerStyle={[styles.card, is_read ? styles.read : null]}>
        {signs[tabType] ?? <UserAvatar url={employee?.avatar_thumb} style={styles.picture} />}
        <View style={styles.texts}>
          <CustomText
            text={getNotificationText(notificationData)}
            numberOfLines={1}
            style={
              hasTitle(notificationData)
                ? text.textRegular16GrayModern800
                : text.textMedium14GrayModern800
            }
          />
          <CustomText text={age} style={text.textRegular12Gray500} />
        </View>
        {attachment ? (
          <IconCreator Icon={paperclip} size={20} color={appColors.UtilityGray500} />
        ) : null}
      </LegacyCard>
    </Pressable>
  );
}

/**
 * The background comes last in the style array, after the shared size and centring. Being a const,
 * Sign exists only once the module has loaded, which is early enough because the row uses it only
 * while rendering.
 */
const Sign = ({ icon, background }: { icon: string; background: string }) => (
  <View style={[styles.picture, styles.sign, { backgroundColor: background }]}>
    <IconCreator Icon={icon} size={22} color={appColors.GrayUtility700} />
  </View>
);

/**
 * The read style comes after card in the array, so it replaces the background. It has the same
 * colour as the background of the tabs screen and no shadow, which makes read rows blend in while
 * unread ones stand out.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 0,
  },
  read: { backgroundColor: appColors.BackgroundV2, boxShadow: 'none' },
  pressed: { opacity: 0.6 },
  picture: { width: 40, height: 40, borderRadius: 20 },
  sign: { alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
});
