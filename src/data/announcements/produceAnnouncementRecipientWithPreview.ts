/*
 * Returns a copy of a recipient with plain-text previews and attachment flags added to its
 * announcement.
 */
import { stripHtml } from '@/utils/stripHtml';
import type { AnnouncementAttachment, AnnouncementRecipient } from './AnnouncementRecipient';

const isImage = ({ content_type }: AnnouncementAttachment) =>
  content_type?.startsWith('image/') ?? false;

export function produceAnnouncementRecipientWithPreview(
  recipient: AnnouncementRecipient,
): AnnouncementRecipient {
  const { announcement } = recipient;
  // With no attachments both flags come out false, as `every` is true for an empty array. An image
  // beside a PDF sets both.
  const attachments = announcement.attachments ?? [];
  return {
    ...recipient,
    announcement: {
      ...announcement,
      previewTitle: stripHtml(announcement.title ?? ''),
      previewBody: stripHtml(announcement.body ?? ''),
      hasImageAttachment: attachments.some(isImage),
      hasFileAttachment: !attachments.every(isImage),
    },
  };
}
