import type { PushNotificationData } from '../push/contract';

export type LocalNotification = {
  id?: string;
  title: string;
  body: string;
  data?: PushNotificationData;
  smallIcon?: string;
  image?: string;
};

export type LocalNotifications = {
  createDefaultChannel: () => Promise<void>;
  displayNotification: (notification: LocalNotification) => Promise<void>;
  cancelNotification: (id: string) => Promise<void>;
  /** Removes all notifications of the client from the system's tray, including pushed ones. */
  cancelAllNotifications: () => Promise<void>;
  onPress: (listener: (notification: LocalNotification) => void) => () => void;
  setBadgeCount: (count: number) => Promise<void>;
  incrementBadgeCount: () => Promise<void>;
};
