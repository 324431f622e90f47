/*
 * Renders the body as HTML, if there is one, and below it all attachments in full size. An
 * announcement with neither leaves nothing on the screen.
 */
import { MemoizedRenderHtml } from '@/components/messages/MemoizedRenderHtml/MemoizedRenderHtml';
import type { AnnouncementRecord } from '@/data/announcements/AnnouncementRecipient';
import { AnnouncementAttachmentView } from '../AnnouncementAttachmentView';

type Props = { announcementDetails: AnnouncementRecord };

/** The text of an announcement and its attachments. */
export const AnnouncementDetailsBody = ({ announcementDetails: { body, attachments } }: Props) => (
  <>
    {body ? <MemoizedRenderHtml source={{ html: body }} /> : null}
    <AnnouncementAttachmentView attachments={attachments} showAllAttachments />
  </>
);
