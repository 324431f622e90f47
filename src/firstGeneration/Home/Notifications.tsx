import { navigationRef } from '@/core/navigation/navigationRef';
import { useNotifications } from '@/data/notifications/useNotifications';

/**
 * Shows push messages and opens their screens. Mounted outside home, because the client may have
 * started on the screen for punching.
 */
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
