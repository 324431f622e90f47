/** What a notification is about: a request, an expense report, a survey, or nothing that opens. */
type NotificationTarget = {
  id?: number | string | null;
  /** Of a request, such as "LeaveRequest". */
  class_name?: string | null;
  /** Of a spend request, such as "ExpenseReportRequest". */
  sub_type?: string | null;
  /** The expense report or the pay run. */
  association_id?: number | string | null;
  /** Who asked. */
  employee_id?: number | null;
};

export type InboxNotification = {
  id: number;
  category?: string | null;
  /** The category in the employee's language. */
  category_text?: string | null;
  /** The category as a number, by which the first generation's inboxes choose how to draw a row. */
  category_value?: number | null;
  title?: string | null;
  /** HTML. */
  message?: string | null;
  created_at?: string | null;
  updated_at?: string | null;
  is_read?: boolean | null;
  attachment?: {
    url?: string | null;
    name?: string | null;
    /** Bytes. */
    size?: number | null;
    content_type?: string | null;
  } | null;
  /** Whom it concerns. */
  employee?: { id?: number; avatar_thumb?: string | null } | null;
  data?: NotificationTarget | null;
};

export type NotificationPage = {
  notifications?: InboxNotification[];
  pagination: { next_page?: number | null; total_pages?: number; total_entries?: number };
  /** Behind these there are older ones, which have pages of their own. */
  has_old_notification?: boolean;
  /** These are the older ones. */
  is_old_notifications?: boolean;
};

export const isSurveyNotification = ({ category }: InboxNotification): boolean =>
  category === 'survey';

declare module '@/core/navigation/RouteParams' {
  interface RouteRecords {
    inboxNotification: InboxNotification;
  }
}
