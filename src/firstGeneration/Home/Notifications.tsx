import { navigationRef } from '@/core/navigation/navigationRef';
import { useNotifications } from '@/data/notifications/useNotifications';

/** Shows push messages and follows them, also while the client stands on its punch and not on home. */
export default function Notifications() {
  const { open } = navigationRef;
  useNotifications({
    onAttendanceReminder: () => open('PeakHoursAttendanceScreen'),
    onAnnouncement: () => open('AnnouncementScreen'),
    onSurvey: (id) => open('StartSurveyScreen', { id }),
    onGeneral: (category_type) => open('NotificationScreenV2', { category_type }),
  });
  return null;
}
