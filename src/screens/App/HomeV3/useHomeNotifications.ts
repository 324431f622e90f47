import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useNotifications } from '@/data/notifications/useNotifications';

/**
 * Opens the screens for pressed push messages. They open above the current screen, so that an
 * unfinished form stays open below.
 */
export function useHomeNotifications(): void {
  const { navigate } = useAppNavigation();
  const openInbox = (category_type = '') => navigate('NotificationScreenV2', { category_type });
  useNotifications({
    // Bringing the client to the foreground is enough: home already shows the punch button, and
    // another open screen may hold an unfinished form.
    onAttendanceReminder: () => {},
    onAnnouncement: () => openInbox('announcements'),
    onSurvey: (id) => navigate('StartSurveyScreen', { id }),
    onGeneral: openInbox,
  });
}
