/*
 * Chooses the chip for an announcement and shows badges for its attachments. The chip is returned
 * as plain data, so the caller renders it.
 */
import { AttachmentBadge } from '@/components/fields/Attachments/AttachmentBadge';
import type { AnnouncementRecord } from '@/data/announcements/AnnouncementRecipient';
import { AnnouncementPriority } from '@/data/announcements/announcementEnums';
import type { BadgeProps } from '@/design-system/Badge/Badge';
import { type Translate, t as translate } from '@/i18n/i18n';

/** Without a text, no chip is shown. */
type AnnouncementPriorityChip = { text?: string; appearance: BadgeProps['appearance'] };

/** The chip of a follow-up, or of an announcement whose priority isn't normal. */
export function getAnnouncementPriorityChip(
  { is_follow_up, priority_level, priority_level_i18n }: AnnouncementRecord,
  t: Translate = translate,
): AnnouncementPriorityChip {
  // Comes before the priority check, so a critical follow-up gets the follow-up chip and not the
  // red one.
  if (is_follow_up) return { text: t('label.follow-up'), appearance: 'warning' };
  // Without a translated priority there is no text to show, so even a critical announcement then
  // gets no chip.
  if (!priority_level_i18n || priority_level === AnnouncementPriority.Normal)
    return { appearance: 'info' };
  // Critical is 'danger'; what remains besides normal is 'warning'.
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
