/*
 * Shows a single notification with its picture, badges, title, HTML message and attachment.
 * Everything comes from the route params and nothing is fetched here, so the screen shows the
 * notification just as the caller passed it. The category gives the chip's colours and icon, and
 * the attachment's content type decides whether there is a large picture.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { AttachmentBadge } from '@/components/fields/Attachments/AttachmentBadge';
import { AttachmentItem } from '@/components/fields/Attachments/AttachmentItem';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { MemoizedRenderHtml } from '@/components/messages/MemoizedRenderHtml/MemoizedRenderHtml';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import {
  getNotificationChipAppearance,
  getNotificationItemType,
} from '@/data/notifications/notificationCategories';
import { Badge } from '@/design-system/Badge/Badge';
import { Image } from '@/design-system/Image/Image';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { isAttachmentTypeImage } from '@/utils/isAttachmentTypeImage';
import { getNotificationChipIconLeading, getNotificationChipText } from './notificationChips';

/** Shows a notification in full when there is no other screen that it could open. */
export default function NotificationDetailsScreen({
  route,
}: ScreenProps<'NotificationDetailsScreen'>) {
  const { t } = useTranslation();
  const { notification } = route.params;
  // An empty title or message is left out, and an empty `category_text` gives way to the general
  // heading in the top bar. The title is shown as plain text, while the message is rendered as
  // HTML.
  const { category, category_text, title, message, attachment } = notification;
  // Worked out once because both the chip's appearance and its icon depend on it.
  const type = getNotificationItemType(category);
  const chipText = getNotificationChipText(notification, t);
  // A picture needs a URL as well to be shown large. Without one it still gets its badge and its
  // entry at the bottom; with one it appears twice, as the large picture and as that entry.
  const isPicture = isAttachmentTypeImage(attachment?.content_type);
  return (
    <ScreenLayout topBarLabel={category_text || t('notifications')}>
      <ScrollView contentContainerStyle={styles.content}>
        {isPicture && attachment?.url ? (
          <Image
            source={{ uri: attachment.url }}
            accessibilityLabel={attachment.name ?? undefined}
            resizeMode="cover"
            style={styles.picture}
          />
        ) : null}
        <View style={styles.badges}>
          {chipText ? (
            <Badge
              variant="secondary"
              appearance={getNotificationChipAppearance(type)}
              text={chipText}
              iconLeading={getNotificationChipIconLeading(type, category)}
            />
          ) : null}
          {attachment && <AttachmentBadge isPicture={isPicture} />}
        </View>
        {title ? (
          <Typography variant="titleMedium" appearance="secondary">
            {title}
          </Typography>
        ) : null}
        {message ? <MemoizedRenderHtml source={{ html: message }} /> : null}
        {attachment && (
          <AttachmentItem
            name={attachment.name ?? ''}
            size={attachment.size}
            url={attachment.url}
          />
        )}
      </ScrollView>
    </ScreenLayout>
  );
}

/**
 * The aspect ratio fixes the picture's height before it has loaded, so the text below doesn't
 * jump: a width of 320 gives a height of 200. Other proportions are cropped by the "cover" mode.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: layoutPadding, paddingTop: 12, paddingBottom: 24 },
  picture: { width: '100%', aspectRatio: 1.6, borderRadius: 12 },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
