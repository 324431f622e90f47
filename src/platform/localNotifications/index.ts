import type { PushData } from '../push/contract';
import { isPushed, loadNotifications, onPressed } from '../shared/notifications';
import type { LocalNotifications } from './contract';

const CHANNEL = 'default';

export const localNotifications: LocalNotifications = {
  createDefaultChannel: async () => {
    const kit = await loadNotifications();
    await kit.setNotificationChannelAsync(CHANNEL, {
      name: 'Default Channel',
      importance: kit.AndroidImportance.HIGH,
      lockscreenVisibility: kit.AndroidNotificationVisibility.PUBLIC,
    });
  },
  display: async ({ id, title, body, data }) => {
    const kit = await loadNotifications();
    // In the foreground the system shows only what the client asks for: its own notifications.
    kit.setNotificationHandler({
      handleNotification: async (notification) => {
        const isOwn = !isPushed(notification);
        return {
          shouldShowBanner: isOwn,
          shouldShowList: isOwn,
          shouldPlaySound: isOwn,
          shouldSetBadge: false,
        };
      },
    });
    await kit.scheduleNotificationAsync({
      identifier: id,
      content: { title, body, data, autoDismiss: true },
      trigger: { channelId: CHANNEL },
    });
  },
  cancel: async (id) => (await loadNotifications()).dismissNotificationAsync(id),
  onPress: (listener) =>
    onPressed(
      (notification) => !isPushed(notification),
      ({ request: { identifier, content } }) =>
        listener({
          id: identifier,
          title: content.title ?? '',
          body: content.body ?? '',
          data: content.data as PushData | undefined,
        }),
    ),
  getBadge: async () => (await loadNotifications()).getBadgeCountAsync(),
  setBadge: async (count) => {
    await (await loadNotifications()).setBadgeCountAsync(count);
  },
};
