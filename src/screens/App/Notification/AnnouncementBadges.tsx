import type { AnnouncementRecord } from '@/data/announcements/AnnouncementRecipient';
import { Badge, type BadgeProps } from '@/design-system/Badge/Badge';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import type { Translate } from '@/i18n/i18n';

/** What sets an announcement apart from the ordinary ones. */
export function getAnnouncementPriorityChip(
  { is_follow_up, priority_level, priority_level_i18n }: AnnouncementRecord,
  t: Translate,
): BadgeProps | undefined {
  if (is_follow_up) return { text: t('label.follow-up'), appearance: 'warning' };
  if (!priority_level_i18n || priority_level === 'normal') return undefined;
  const appearance = priority_level === 'critical' ? 'danger' : 'warning';
  return { text: priority_level_i18n, appearance };
}

type Props = { hasFile?: boolean; hasImage?: boolean };

export function AnnouncementAttachmentBadges({ hasFile, hasImage }: Props) {
  return (
    <>
      {hasFile ? <Badge variant="secondary" iconLeading={IconEnum.Paperclip} /> : null}
      {hasImage ? <Badge variant="secondary" iconLeading={IconEnum.Image} /> : null}
    </>
  );
}
