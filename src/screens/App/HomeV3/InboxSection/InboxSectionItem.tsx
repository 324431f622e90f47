/*
 * Draws one announcement as a card: a line with the date, attachment marks and priority, and below
 * it an unread dot beside the title and text. A press opens the details with the whole recipient
 * record, not just its id, and tracks the priority and the kinds of attachment. The height
 * reserved for title and text comes from the typography and not from the content, so that short
 * and long announcements take up the same room.
 */
import dayjs from 'dayjs';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AttachmentBadge } from '@/components/fields/Attachments/AttachmentBadge';
import { homeSharedStyles } from '@/components/lists/Carousel/homeSharedStyles';
import { UnreadDot } from '@/components/lists/UnreadDot/UnreadDot';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAnalytics } from '@/core/telemetry/useAnalytics';
import type { AnnouncementRecipient } from '@/data/announcements/AnnouncementRecipient';
import { Badge } from '@/design-system/Badge/Badge';
import { Card } from '@/design-system/Card/Card';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTypographyVariantStyles } from '@/design-system/Typography/useTypographyVariantStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { DATE_FORMAT } from '@/utils/dateFormats';
import { HomeEvents } from '../HomeEvents';
import { getHomeInboxItemBadgeConfig } from './getHomeInboxItemBadgeConfig';

type Props = { item: AnnouncementRecipient; containerStyle?: StyleProp<ViewStyle> };

export function InboxSectionItem({ item, containerStyle }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { trackEvent } = useAnalytics();
  // The read state belongs to the recipient, while the content belongs to the announcement inside.
  // A missing `is_read` counts as unread and shows the dot.
  const { announcement, is_read } = item;
  const { created_at, hasFileAttachment, hasImageAttachment, previewBody, previewTitle } =
    announcement;
  // A falsy result leaves the badge out of the header.
  const priority = getHomeInboxItemBadgeConfig(item, t);
  // Always as high as two lines of title and text, so that a longer announcement moves nothing
  // below.
  const { titleSmall, bodyMedium } = useTypographyVariantStyles().themedStyles;
  // Title and text are cut off after two lines each, hence the factor 2. Line heights of 20 and
  // 18, for example, give 2 * (20 + 18) = 76, even if the title fills just one line. If the title
  // gets another variant, `titleSmall` has to change here too, or the reserved height no longer
  // matches.
  const minHeight = 2 * (titleSmall.lineHeight + bodyMedium.lineHeight);
  // The check of `created_at` is needed because `dayjs(undefined)` stands for the current time, so
  // an announcement without a date would seem to be from today.
  return (
    <Card
      interactive
      onPress={() => {
        navigation.navigate('AnnouncementDetailsScreen', { announcementRecipient: item });
        void trackEvent(HomeEvents.InboxCardClicked, {
          priorityLevel: announcement.priority_level,
          hasFileAttachment,
          hasImageAttachment,
        });
      }}
      style={containerStyle}
    >
      <View style={styles.header}>
        <Typography variant="bodySmall" appearance="tertiary" style={layoutSharedStyles.flex}>
          {created_at ? dayjs(created_at).format(DATE_FORMAT) : ''}
        </Typography>
        {hasFileAttachment && <AttachmentBadge />}
        {hasImageAttachment && <AttachmentBadge isPicture />}
        {priority && (
          <Badge
            variant="secondary"
            appearance={priority.appearance}
            text={priority.label}
            style={homeSharedStyles.badge}
          />
        )}
      </View>
      <View style={[styles.body, { minHeight }]}>
        {is_read ? null : <UnreadDot />}
        <View style={layoutSharedStyles.flex}>
          <Typography variant="titleSmall" numberOfLines={2}>
            {previewTitle}
          </Typography>
          <Typography appearance="secondary" numberOfLines={2}>
            {previewBody}
          </Typography>
        </View>
      </View>
    </Card>
  );
}

/**
 * The header is 24 high even with nothing but the date, so cards with and without marks line up as
 * long as the marks are no higher than that.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 24 },
  body: { flexDirection: 'row', gap: 8 },
});
