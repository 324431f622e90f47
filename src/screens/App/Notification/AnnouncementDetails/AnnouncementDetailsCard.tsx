/*
 * Renders one announcement record as a padded card: pictures first, then badges, title, HTML body,
 * other files and comments. The attachments are split once into pictures and files, and the badges
 * and both lists draw on that split, so they agree with each other. The details screen uses this
 * card for the original announcement and for each follow-up, with the same recipient id every
 * time.
 */
import { StyleSheet, View } from 'react-native';
import { AttachmentItem } from '@/components/fields/Attachments/AttachmentItem';
import { MemoizedRenderHtml } from '@/components/messages/MemoizedRenderHtml/MemoizedRenderHtml';
import type { AnnouncementRecord } from '@/data/announcements/AnnouncementRecipient';
import { Badge } from '@/design-system/Badge/Badge';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { isAttachmentTypeImage } from '@/utils/isAttachmentTypeImage';
import { stripHtml } from '@/utils/stripHtml';
import { AnnouncementAttachmentBadges, getAnnouncementPriorityChip } from '../AnnouncementBadges';
import { AnnouncementComments } from './AnnouncementComments';
import { AnnouncementImageAttachments } from './AnnouncementImageAttachments';

type Props = { announcement: AnnouncementRecord; announcementRecipientId: number };

export function AnnouncementDetailsCard({ announcement, announcementRecipientId }: Props) {
  const { t } = useTranslation();
  const { title, body, attachments } = announcement;
  // Without attachments this becomes an empty array, so the code below can map and count without
  // null checks.
  const images = attachments?.filter((file) => isAttachmentTypeImage(file.content_type)) ?? [];
  // `includes` compares by reference, which works because `images` holds the same objects. Each
  // attachment therefore lands in exactly one list: one picture among three attachments gives one
  // image and two files.
  const files = attachments?.filter((file) => !images.includes(file)) ?? [];
  // The chip is spread into `Badge`, so its keys must be valid badge props. An empty `text` means
  // no badge.
  const chip = getAnnouncementPriorityChip(announcement, t);
  return (
    <View style={styles.card}>
      <AnnouncementImageAttachments images={images} />
      {chip.text || attachments?.length ? (
        <View style={styles.badges}>
          {chip.text ? <Badge variant="secondary" {...chip} /> : null}
          <AnnouncementAttachmentBadges hasFile={files.length > 0} hasImage={images.length > 0} />
        </View>
      ) : null}
      <Typography variant="titleMedium" appearance="secondary">
        {stripHtml(title ?? '')}
      </Typography>
      {body ? <MemoizedRenderHtml source={{ html: body }} /> : null}
      {files.map((file, index) => (
        <AttachmentItem key={index} name={file.name ?? ''} size={file.size} url={file.url} />
      ))}
      <AnnouncementComments
        announcement={announcement}
        announcementRecipientId={announcementRecipientId}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, paddingHorizontal: layoutPadding, paddingVertical: 16 },
  badges: { flexDirection: 'row', gap: 4 },
});
