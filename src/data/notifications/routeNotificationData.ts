/*
 * Chooses what a pressed push notification opens. The category decides first, and at most one
 * handler is called.
 */
import type { PushNotificationData } from '@/platform/push/contract';

/** One handler for each kind of notification that can be pressed. */
export type NotificationTapHandlers = {
  onAttendanceReminder: () => void;
  onAnnouncement: () => void;
  onSurvey: (id: string) => void;
  onGeneral: (category: string | undefined) => void;
};

/**
 * Typed as `unknown[]` so that `includes` accepts whatever type the notification carries.
 */
const ATTENDANCE_REMINDERS: unknown[] = [
  'before_shift_start',
  'before_apply_deduction',
  'before_shift_ends',
  'after_shift_ends',
];

const isAboutAnnouncement = (data: PushNotificationData | undefined): boolean =>
  data?.category_type === 'announcements' || data?.category_type === 'admin_announcement';

export function routeNotificationData(
  data: PushNotificationData,
  handlers: NotificationTapHandlers,
): void {
  const { category_type, notification_type, survey_id } = data;
  if (category_type === 'attendance_reminder') {
    // Other attendance reminders end here without calling a handler; they don't fall through to
    // `onGeneral`.
    if (ATTENDANCE_REMINDERS.includes(notification_type)) handlers.onAttendanceReminder();
  } else if (isAboutAnnouncement(data)) {
    handlers.onAnnouncement();
  } else if (category_type === 'survey' && survey_id) {
    handlers.onSurvey(survey_id);
  } else {
    // Also reached by a survey without an id, which passes on "survey", and by data without a
    // category, which passes on undefined.
    handlers.onGeneral(category_type);
  }
}
