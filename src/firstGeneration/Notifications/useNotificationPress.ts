import { useState } from 'react';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { InboxNotification } from '@/data/notifications/InboxNotification';
import { openNotificationTarget } from '@/data/notifications/openNotificationTarget';
import { useCurrentUser } from '@/data/session/useCurrentUser';

/** A pressed notification leads to what it is about, or is shown in full over its list. */
export function useNotificationPress() {
  const navigation = useAppNavigation();
  const currentUserId = useCurrentUser((employee) => employee?.id);
  const [notification, setNotification] = useState<InboxNotification>();
  const [showDetail, setShowDetail] = useState(false);
  return {
    press(pressed: InboxNotification) {
      if (openNotificationTarget(pressed, navigation, currentUserId)) return;
      // Stays while its card slides out.
      setNotification(pressed);
      setShowDetail(true);
    },
    detail: { notification, showDetail, onClose: () => setShowDetail(false) },
  };
}
