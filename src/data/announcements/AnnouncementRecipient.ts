export type AnnouncementAttachment = {
  content_type?: string | null;
  name?: string | null;
  /** Bytes. */
  size?: number | null;
  url?: string | null;
};

export type AnnouncementRecord = {
  id: number;
  /** Title and body are HTML. */
  title?: string | null;
  body?: string | null;
  created_at?: string | null;
  priority_level?: 'critical' | 'normal';
  priority_level_i18n?: string | null;
  is_follow_up?: boolean | null;
  attachments?: AnnouncementAttachment[] | null;

  /** Added by the client to entries of lists, so that drawing them strips no HTML. */
  previewTitle?: string;
  previewBody?: string;
  hasFileAttachment?: boolean;
  hasImageAttachment?: boolean;
};

/** An announcement as it reached the signed-in employee. */
export type AnnouncementRecipient = {
  id: number;
  is_read?: boolean | null;
  created_at?: string | null;
  announcement: AnnouncementRecord;
};

export type AnnouncementRecipientPage = {
  announcement_recipients: AnnouncementRecipient[];
  pagination: { next_page?: number | null; per_page?: number };
};

declare module '@/core/navigation/RouteParams' {
  interface RouteRecords {
    announcementRecipient: AnnouncementRecipient;
  }
}
