/** What a notification is about: a request, an expense report, a survey, or nothing that opens. */
type NotificationTarget = {
  id?: number | string | null;
  /** Class name of a request, such as "LeaveRequest". */
  class_name?: string | null;
  /** Class name of a spend request, such as "ExpenseReportRequest". */
  sub_type?: string | null;
  /** Id of the expense report or pay run. */
  association_id?: number | string | null;
  /** The employee who filed the request. */
  employee_id?: number | null;
};

export type InboxNotification = {
  id: number;
  category?: string | null;
  /** The category in the employee's language. */
  category_text?: string | null;
  /** The category as a number, which decides how the first generation's inboxes draw the row. */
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
  /** The employee whom the notification is about. */
  employee?: { id?: number; avatar_thumb?: string | null } | null;
  data?: NotificationTarget | null;
};

export type NotificationPage = {
  notifications?: InboxNotification[] | null;
  pagination: { next_page?: number | null; total_pages?: number; total_entries?: number };
  /** There are older notifications, which are requested with `old_notifications`. */
  has_old_notification?: boolean;
  /** This page contains such older notifications. */
  is_old_notifications?: boolean;
};

export const isSurveyNotification = ({ category }: InboxNotification): boolean =>
  category === 'survey';

declare module '@/core/navigation/RouteParams' {
  interface RouteRecords {
    inboxNotification: InboxNotification;
  }
}
