import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useNotifications } from '@/data/notifications/useNotifications';

/**
 * Where pressed push messages lead; a reminder to punch has its button here. What somebody is
 * writing at that moment stays open below.
 */
export function useHomeNotifications(): void {
  const { open } = useAppNavigation();
  const openInbox = (category_type = '') =>
    open('NotificationScreenV2', { category_type }, { merge: true });
  useNotifications({
    // The client in front is all it asks for: whatever is open, a half-filled form too, stays.
    onAttendanceReminder: () => {},
    onAnnouncement: () => openInbox('announcements'),
    onSurvey: (id) => open('StartSurveyScreen', { id }),
    onGeneral: openInbox,
  });
}
