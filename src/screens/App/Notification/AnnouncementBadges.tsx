import { AttachmentBadge } from '@/components/fields/Attachments/AttachmentBadge';
import type { AnnouncementRecord } from '@/data/announcements/AnnouncementRecipient';
import { AnnouncementPriority } from '@/data/announcements/announcementEnums';
import type { BadgeProps } from '@/design-system/Badge/Badge';
import { type Translate, t as translate } from '@/i18n/i18n';

/** There is no chip without a text. */
type AnnouncementPriorityChip = { text?: string; appearance: BadgeProps['appearance'] };

/** What sets an announcement apart from the ordinary ones. */
export function getAnnouncementPriorityChip(
  { is_follow_up, priority_level, priority_level_i18n }: AnnouncementRecord,
  t: Translate = translate,
): AnnouncementPriorityChip {
  if (is_follow_up) return { text: t('label.follow-up'), appearance: 'warning' };
  if (!priority_level_i18n || priority_level === AnnouncementPriority.Normal)
    return { appearance: 'info' };
  const appearance = priority_level === AnnouncementPriority.Critical ? 'danger' : 'warning';
  return { text: priority_level_i18n, appearance };
}

type Props = { hasFile?: boolean; hasImage?: boolean };

export function AnnouncementAttachmentBadges({ hasFile, hasImage }: Props) {
  return (
    <>
      {hasFile ? <AttachmentBadge /> : null}
      {hasImage ? <AttachmentBadge isPicture /> : null}
    </>
  );
}
