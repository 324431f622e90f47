export type PushTopicService = 'fcm' | 'hms';

export type PushNotificationData = {
  category_type?: string;
  notification_type?: string;
  survey_id?: string;
  fcm_options?: { image?: string };
  [name: string]: unknown;
};

export type PushMessage = {
  messageId?: string;
  notification?: { title?: string; body?: string };
  data?: PushNotificationData;
};

export type NotificationPermission = 'granted' | 'denied' | 'undetermined';

export type Push = {
  getPermission: () => Promise<NotificationPermission>;
  requestNotificationPermission: () => Promise<NotificationPermission>;
  /** The device's token for the push service, or null where that service isn't available. */
  getToken: (service: PushTopicService) => Promise<string | null>;
  /**
   * Deletes the device's token. Messages for it are no longer delivered, and `getToken` returns a
   * new one. Fails without a connection.
   */
  giveUpToken: () => Promise<void>;
  onTokenRefresh: (service: PushTopicService, listener: (token: string) => void) => () => void;
  subscribeToTopic: (service: PushTopicService, topic: string) => Promise<void>;
  unsubscribeFromTopic: (service: PushTopicService, topic: string) => Promise<void>;
  /** A message that arrives while the client is in the foreground. */
  onMessage: (listener: (message: PushMessage) => void) => () => void;
  /** A notification pressed while the client was in the background. */
  onOpened: (listener: (message: PushMessage) => void) => () => void;
  /** The notification whose press launched the client. */
  getInitialNotification: () => Promise<PushMessage | null>;
  /** Runs for messages that arrive while the client is not in the foreground, where the system allows it. */
  setBackgroundHandler: (handler: (message: PushMessage) => Promise<void>) => void;
};
