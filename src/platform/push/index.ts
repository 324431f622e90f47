import type { NotificationTaskPayload } from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { appState } from '../appState';
import {
  isPushed,
  listen,
  loadNotifications,
  onPressed,
  toMessage,
  toPermission,
} from '../shared/notifications';
import type { Push, PushMessage, PushTopicService } from './contract';

const BACKGROUND_TASK = 'background-messages';

/** Huawei's push service needs its native SDK, which the client doesn't include. */
function requireFirebase(service: PushTopicService) {
  if (service !== 'fcm') throw new Error(`Push service ${service} is not available`);
}

export const push: Push = {
  getPermission: async () => toPermission(await (await loadNotifications()).getPermissionsAsync()),
  requestNotificationPermission: async () =>
    toPermission(await (await loadNotifications()).requestPermissionsAsync()),
  getToken: async (service) => {
    if (service !== 'fcm') return null;
    const { data } = await (await loadNotifications()).getDevicePushTokenAsync();
    return data;
  },
  giveUpToken: async () => (await loadNotifications()).unregisterForNotificationsAsync(),
  onTokenRefresh: (service, listener) =>
    service === 'fcm'
      ? listen((kit) => kit.addPushTokenListener(({ data }) => listener(data)))
      : () => undefined,
  subscribeToTopic: async (service, topic) => {
    requireFirebase(service);
    await (await loadNotifications()).subscribeToTopicAsync(topic);
  },
  unsubscribeFromTopic: async (service, topic) => {
    // No topic can have been subscribed at any other service.
    if (service !== 'fcm') return;
    await (await loadNotifications()).unsubscribeFromTopicAsync(topic);
  },
  onMessage: (listener) =>
    listen((kit) =>
      kit.addNotificationReceivedListener((notification) => {
        if (isPushed(notification)) listener(toMessage(notification));
      }),
    ),
  onOpened: (listener) => onPressed(isPushed, (notification) => listener(toMessage(notification))),
  getInitialNotification: async () => {
    const kit = await loadNotifications();
    const response = await kit.getLastNotificationResponseAsync();
    // The system remembers the press, so it would be handled again after a restart of the code.
    await kit.clearLastNotificationResponseAsync();
    return response ? toMessage(response.notification) : null;
  },
  setBackgroundHandler: (handler) => {
    // When a message starts the client in the background, the task runs at once, so it is defined
    // before the library has loaded.
    defineTask<NotificationTaskPayload>(BACKGROUND_TASK, async ({ data }) => {
      const isPress = 'actionIdentifier' in data;
      if (!isPress && appState.current !== 'active') await handler(data as PushMessage);
    });
    void loadNotifications()
      .then((kit) => kit.registerTaskAsync(BACKGROUND_TASK))
      .catch(() => undefined);
  },
};
