import { navigationRef } from '@/core/navigation/navigationRef';
import { useNotifications } from '@/data/notifications/useNotifications';

/**
 * Shows push messages and opens their screens. Mounted outside home, because the client may have
 * started on the screen for punching.
 */
export default function Notifications() {
  const { navigate } = navigationRef;
  useNotifications({
    onAttendanceReminder: () => navigate('PeakHoursAttendanceScreen'),
    onAnnouncement: () => navigate('AnnouncementScreen'),
    onSurvey: (id) => navigate('StartSurveyScreen', { id }),
    onGeneral: (category_type) => navigate('NotificationScreenV2', { category_type }),
  });
  return null;
}
