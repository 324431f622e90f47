/*
 * Imitates push messages in a browser by means of the device hooks, which hold the permission, the
 * topics and the count of former tokens. Without hooks, permission is denied, there is no token
 * and listeners are never called.
 */
import { appState } from '../appState';
import { device } from '../device';
import { hooks } from '../testHooks/hooks.web';
import type { Push } from './contract';

const NEVER = () => () => undefined;

/** No push service reaches this client in a browser; device hooks stand in for one. */
export const push: Push = {
  getPermission: async () => hooks?.report.notificationPermission ?? (hooks ? 'granted' : 'denied'),
  // Stores the prepared answer as the permission, then reads it back; without one, the permission
  // stays as it was.
  requestNotificationPermission: async () => {
    const answer = hooks?.report.notificationPermissionAnswer;
    if (answer) hooks?.set({ notificationPermission: answer });
    return push.getPermission();
  },
  // The count makes the token change after `giveUpToken`: `fcm-<id>-0` becomes `fcm-<id>-1`.
  getToken: async (service) =>
    hooks ? `${service}-${device.getFacts().uniqueId}-${hooks.record.formerTokens}` : null,
  giveUpToken: async () => {
    if (hooks) hooks.record.formerTokens += 1;
  },
  onTokenRefresh: NEVER,
  subscribeToTopic: async (service, topic) => {
    if (!hooks) throw new Error('Push messages are not available');
    // The set keeps a topic once, however often it is subscribed.
    hooks.record.topics = [...new Set([...hooks.record.topics, `${service}:${topic}`])];
  },
  unsubscribeFromTopic: async (service, topic) => {
    // Without device hooks, a browser has no topics.
    if (!hooks) return;
    hooks.record.topics = hooks.record.topics.filter((name) => name !== `${service}:${topic}`);
  },
  onMessage: (listener) =>
    hooks?.onMessage.add((message) => {
      if (appState.current === 'active') listener(message);
    }) ?? (() => undefined),
  onOpened: hooks?.onMessagePress.add ?? NEVER,
  getInitialNotification: async () => hooks?.takeLaunchMessage() ?? null,
  setBackgroundHandler: (handler) => {
    hooks?.onMessage.add((message) => {
      // The opposite of the condition in `onMessage`, so a message never reaches both.
      if (appState.current !== 'active') void handler(message);
    });
  },
};
