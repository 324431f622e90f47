import type { PushData } from '../push/contract';

export type LocalNotification = {
  id?: string;
  title: string;
  body: string;
  data?: PushData;
  smallIcon?: string;
  image?: string;
};

export type LocalNotifications = {
  createDefaultChannel: () => Promise<void>;
  display: (notification: LocalNotification) => Promise<void>;
  cancel: (id: string) => Promise<void>;
  onPress: (listener: (notification: LocalNotification) => void) => () => void;
  getBadge: () => Promise<number>;
  setBadge: (count: number) => Promise<void>;
};
