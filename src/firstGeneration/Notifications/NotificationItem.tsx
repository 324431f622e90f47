/*
 * Draws one inbox row from a notification: a picture, up to two lines of text and the age. The
 * category decides two separate things: whether a bell replaces the avatar, and, through hasTitle,
 * whether the row reacts to a press. The content is built once and then wrapped in a plain View or
 * in a Pressable that hands the whole notification back to onPress.
 */
import { StyleSheet, View } from 'react-native';
import type { InboxNotification } from '@/data/notifications/InboxNotification';
import { bell } from '@/design-system/images/glyphs/things';
import { IconCreator } from '@/design-system/images/IconCreator';
import { UserAvatar } from '@/design-system/images/UserAvatar';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { Pressable } from '@/platform/pressable';
import { useAge } from '../widgets/useAge';
import { getNotificationText, hasTitle, WITH_SIGN } from './getNotificationText';

type Props = {
  notificationData: InboxNotification;
  onPress: (notification: InboxNotification) => void;
};

/**
 * A row of the inbox that has no tab for announcements. Notifications without a title can't be
 * opened: the row already shows their whole message.
 */
export function NotificationItem({ notificationData, onPress }: Props) {
  const text = TextStyles(useAppContext().theme);
  const { category_value, created_at, employee } = notificationData;
  const age = useAge(created_at);
  // Built before the branch below, so that both kinds of row look the same. Category 13 gets the
  // bell. Category 8 and all others get the avatar, whose url is undefined when there is no
  // employee.
  const content = (
    <>
      {category_value === WITH_SIGN ? (
        <View style={[styles.picture, styles.sign]}>
          <IconCreator Icon={bell} size={26} color={appColors.GrayUtility700} />
        </View>
      ) : (
        <UserAvatar url={employee?.avatar_thumb} style={styles.picture} />
      )}
      <View style={styles.texts}>
        <CustomText
          text={getNotificationText(notificationData)}
          numberOfLines={2}
          style={text.textMedium16Blackish}
        />
        <CustomText text={age} style={text.textReg14Gray500} />
      </View>
    </>
  );
  // Only the category counts here, not the title. A row of category 13 with an empty title shows
  // its stripped message and can still be pressed, while onPress is never called for a row of
  // category 5.
  if (!hasTitle(notificationData)) return <View style={styles.row}>{content}</View>;
  return (
    <Pressable
      role="button"
      onPress={() => onPress(notificationData)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  );
}

/**
 * The flex of texts gives it the width that the picture leaves over, so long text wraps inside the
 * row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: appColors.BORDER,
  },
  pressed: { backgroundColor: appColors.GRAY50 },
  picture: { width: 40, height: 40, borderRadius: 20 },
  sign: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: appColors.GRAY300,
  },
  texts: { flex: 1, gap: 2 },
});
