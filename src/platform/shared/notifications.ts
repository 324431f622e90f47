import type { Notification } from 'expo-notifications';
import type { NotificationPermission, PushMessage, PushNotificationData } from '../push/contract';

/** Loaded on first use, because the start doesn't need it. */
export const loadNotifications = () => import('expo-notifications');

type Kit = Awaited<ReturnType<typeof loadNotifications>>;

/**
 * Adds a listener as soon as the library has loaded. The returned function removes it, or cancels
 * the wait.
 */
export function listen(attach: (kit: Kit) => { remove: () => void }): () => void {
  let isOver = false;
  let subscription: { remove: () => void } | undefined;
  void loadNotifications().then((kit) => {
    if (!isOver) subscription = attach(kit);
  });
  return () => {
    isOver = true;
    subscription?.remove();
  };
}

/**
 * Listens for presses on notifications, either on pushed ones or on the client's own. The system
 * remembers the last press, which must not count as the one that launched the client.
 */
export const onPressed = (
  isWanted: (notification: Notification) => boolean,
  listener: (notification: Notification) => void,
) =>
  listen((kit) =>
    kit.addNotificationResponseReceivedListener(({ notification }) => {
      if (!isWanted(notification)) return;
      void kit.clearLastNotificationResponseAsync();
      listener(notification);
    }),
  );

/**
 * True for notifications from the push service, false for those that the client displayed itself.
 */
export function isPushed({ request }: Notification): boolean {
  return !!request.trigger && 'type' in request.trigger && request.trigger.type === 'push';
}

export function toMessage({ request }: Notification): PushMessage {
  const { title, body, data } = request.content;
  return {
    messageId: request.identifier,
    notification: { title: title ?? undefined, body: body ?? undefined },
    data: data as PushNotificationData | undefined,
  };
}

export function toPermission(answer: { granted: boolean; status: string }): NotificationPermission {
  if (answer.granted) return 'granted';
  return answer.status === 'undetermined' ? 'undetermined' : 'denied';
}
