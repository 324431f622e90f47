import type { PriorityLevel } from './announcementEnums';

export type AnnouncementAttachment = {
  content_type?: string | null;
  name?: string | null;
  /** Bytes, or a formatted text. */
  size?: number | string | null;
  url?: string | null;
};

/** The viewer's own reaction to an announcement, or their like of a comment. */
export type AnnouncementReaction = { id: number; reaction_type: string };

export type AnnouncementRecord = {
  id: number;
  /** Title and body are HTML. */
  title?: string | null;
  body?: string | null;
  icon_url?: string | null;
  created_at?: string | null;
  priority_level?: PriorityLevel;
  priority_level_i18n?: string | null;
  is_follow_up?: boolean | null;
  is_read?: boolean | null;
  allow_comment?: boolean | null;
  /** Whether the first generation's details offer reactions and comments; absent means yes. */
  can_take_action?: boolean | null;
  comments_count?: number | null;
  attachments?: AnnouncementAttachment[] | null;
  reaction?: AnnouncementReaction | null;
  /** Only in the details of a thread. */
  follow_ups?: AnnouncementRecord[] | null;

  /**
   * Added by the client to the entries of lists, so that HTML needn't be stripped at each render.
   */
  previewTitle?: string;
  previewBody?: string;
  hasFileAttachment?: boolean;
  hasImageAttachment?: boolean;
};

/**
 * An announcement as the signed-in employee received it. Its `id` differs from the announcement's.
 */
export type AnnouncementRecipient = {
  id: number;
  is_read?: boolean | null;
  created_at?: string | null;
  announcement: AnnouncementRecord;
  /** In a thread: the announcement that the employee received, which may be a follow-up. */
  current_announcement_id?: number | null;
};

export type AnnouncementRecipientPage = {
  announcement_recipients: AnnouncementRecipient[];
  pagination: { next_page?: number | null; per_page?: number };
};

export type AnnouncementComment = {
  id: number;
  content?: string | null;
  /** Formatted by the service. */
  display_time?: string | null;
  employee?: { name?: string | null; avatar_thumb?: string | null } | null;
  reaction?: AnnouncementReaction | null;
  reactions_count?: number | null;
};

export type AnnouncementCommentPage = {
  comments?: AnnouncementComment[];
  pagination: { next_page?: number | null };
};

declare module '@/core/navigation/RouteParams' {
  interface RouteRecords {
    announcementRecipient: AnnouncementRecipient;
  }
}
