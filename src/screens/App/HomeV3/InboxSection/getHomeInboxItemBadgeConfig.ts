/*
 * Maps an announcement to the label and colour of its inbox badge, testing the follow-up flag
 * before the priority.
 */
import { assertNever } from '@/core/logging/assertNever';
import type { AnnouncementRecipient } from '@/data/announcements/AnnouncementRecipient';
import type { Translate } from '@/i18n/i18n';

type BadgeConfig = { label: string; appearance: 'warning' | 'danger' | 'info' };

/** The badge of a follow-up or of an announcement with a special priority; others have none. */
export function getHomeInboxItemBadgeConfig(
  { announcement }: AnnouncementRecipient,
  t: Translate,
): BadgeConfig | undefined {
  const { is_follow_up, priority_level, priority_level_i18n } = announcement;
  // Comes first, so a critical follow-up gets the follow-up label in the warning colour.
  if (is_follow_up) return { label: t('label.follow-up'), appearance: 'warning' };
  if (priority_level === 'critical') return { label: t('status.critical'), appearance: 'danger' };
  if (!priority_level || priority_level === 'normal') return undefined;
  // The type has no level left at this point, so a new one fails to compile until it is handled
  // above.
  assertNever(priority_level);
  return priority_level_i18n ? { label: priority_level_i18n, appearance: 'info' } : undefined;
}
