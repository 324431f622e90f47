import { useState } from 'react';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { InboxNotification } from '@/data/notifications/InboxNotification';
import { openNotificationTarget } from '@/data/notifications/openNotificationTarget';
import { useCurrentUser } from '@/data/session/useCurrentUser';

/**
 * Handles a press on a notification: opens what it is about, or shows it in full above the list.
 */
export function useNotificationPress() {
  const navigation = useAppNavigation();
  const currentUserId = useCurrentUser((employee) => employee?.id);
  const [notification, setNotification] = useState<InboxNotification>();
  const [showDetail, setShowDetail] = useState(false);
  return {
    press(pressed: InboxNotification) {
      if (openNotificationTarget(pressed, navigation, currentUserId)) return;
      // Not cleared on close, because the sheet still shows it while it slides out.
      setNotification(pressed);
      setShowDetail(true);
    },
    detail: { notification, showDetail, onClose: () => setShowDetail(false) },
  };
}
