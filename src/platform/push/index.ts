import {
  isPushed,
  listen,
  loadNotifications,
  onPressed,
  toMessage,
  toPermission,
} from '../shared/notifications';
import type { Push, PushTopicService } from './contract';

/** Huawei's push service needs its maker's native part, which this client does not carry. */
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
  onTokenRefresh: (service, listener) =>
    service === 'fcm'
      ? listen((kit) => kit.addPushTokenListener(({ data }) => listener(data)))
      : () => undefined,
  subscribeToTopic: async (service, topic) => {
    requireFirebase(service);
    await (await loadNotifications()).subscribeToTopicAsync(topic);
  },
  unsubscribeFromTopic: async (service, topic) => {
    // Nothing could be joined at another service.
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
    // The system keeps the press, so a restart of the code would act on it again.
    await kit.clearLastNotificationResponseAsync();
    return response ? toMessage(response.notification) : null;
  },
  // Code that runs without the client on screen needs a background task, which is not part of it yet;
  // the system shows such messages by itself.
  setBackgroundHandler: () => undefined,
};
