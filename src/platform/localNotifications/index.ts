import type { PushNotificationData } from '../push/contract';
import { isPushed, loadNotifications, onPressed } from '../shared/notifications';
import type { LocalNotifications } from './contract';

const DEFAULT_CHANNEL_ID = 'default';

async function increment() {
  const kit = await loadNotifications();
  await kit.setBadgeCountAsync((await kit.getBadgeCountAsync()) + 1);
}

/** One after the other: messages that arrive together would all read the same count. */
let increments: Promise<void> = Promise.resolve();

export const localNotifications: LocalNotifications = {
  createDefaultChannel: async () => {
    const kit = await loadNotifications();
    await kit.setNotificationChannelAsync(DEFAULT_CHANNEL_ID, {
      name: 'Default Channel',
      importance: kit.AndroidImportance.HIGH,
      lockscreenVisibility: kit.AndroidNotificationVisibility.PUBLIC,
    });
  },
  displayNotification: async ({ id, title, body, data }) => {
    const kit = await loadNotifications();
    // While the client is in the foreground, only its own notifications are shown, not pushed ones.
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
      trigger: { channelId: DEFAULT_CHANNEL_ID },
    });
  },
  cancelNotification: async (id) => (await loadNotifications()).dismissNotificationAsync(id),
  cancelAllNotifications: async () => (await loadNotifications()).dismissAllNotificationsAsync(),
  onPress: (listener) =>
    onPressed(
      (notification) => !isPushed(notification),
      ({ request: { identifier, content } }) =>
        listener({
          id: identifier,
          title: content.title ?? '',
          body: content.body ?? '',
          data: content.data as PushNotificationData | undefined,
        }),
    ),
  setBadgeCount: async (count) => {
    await (await loadNotifications()).setBadgeCountAsync(count);
  },
  incrementBadgeCount: () => {
    increments = increments.catch(() => undefined).then(increment);
    return increments;
  },
};
