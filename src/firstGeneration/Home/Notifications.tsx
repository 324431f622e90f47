import { navigationRef } from '@/core/navigation/navigationRef';
import { useNotifications } from '@/data/notifications/useNotifications';

/** Shows push messages and follows them, also while the client stands on its punch and not on home. */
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
