import { localNotifications } from '@/platform/localNotifications';
import { push } from '@/platform/push';
import { BuildConfig } from '../config/BuildConfig';
import { getIsOci } from '../config/regions';
import { checkHMS, getIsHuawei } from '../device/getIsHuawei';
import { jLogger } from '../logging/jLogger';
import { rememberPerson } from '../session/forgetPerson';
import { getStorage } from '../storage/getStorage';
import {
  getMessagingToken,
  subscribeToMsgTopic,
  unsubscribeFromMsgTopic,
} from './firebaseMessaging';
import { getNotificationChannels, isAdmin } from './getNotificationChannels';
import {
  callDeviceRegistrationTokenApi,
  HUAWEI_PUSH_KIT_SERVICE_NAME,
  submitFCMTokenToBackend,
} from './pushTokenApi';
import {
  canUnsubscribeFirebaseTopics,
  dropPushTopics,
  getPushTopicsToDrop,
  syncPushTopics,
} from './pushTopicSync';

/** The fields from which the topic names are built. The signed-in employee's record has them. */
type PushPerson = {
  id?: number;
  code?: string;
  job_title?: { id?: number } | null;
  organization_entity_id?: number | null;
  organization?: { multi_entity_enabled?: boolean };
  roles_list?: unknown;
};

const getTopics = (person: PushPerson | null | undefined) =>
  getNotificationChannels(
    getIsOci() ? 'zqt_' : BuildConfig.PREFIX,
    person?.id,
    getStorage().slug,
    person?.code,
    person?.job_title?.id,
    person?.organization_entity_id,
    person?.organization?.multi_entity_enabled,
    isAdmin(person?.roles_list),
  );

export const syncFirebaseTopics = (person: PushPerson) =>
  syncPushTopics('fcm', getTopics(person), subscribeToMsgTopic, unsubscribeFromMsgTopic);

/**
 * Registers the device at Firebase and subscribes it to the person's topics. Stops if the person
 * signs out meanwhile, because the next user would get their messages.
 */
export async function registerFirebasePush(person: PushPerson): Promise<void> {
  const isStillHere = rememberPerson();
  const token = await getMessagingToken();
  if (!token || !isStillHere()) return;
  await submitFCMTokenToBackend(token);
  if (isStillHere()) await syncFirebaseTopics(person);
}

/**
 * Registers the device at Huawei's service. If the device has both services, its own messages are
 * sent through Google's, and Huawei's is only used for topics.
 */
export async function registerHuaweiPush(person: PushPerson): Promise<void> {
  const isStillHere = rememberPerson();
  try {
    const token = await push.getToken('hms');
    if (!token || !isStillHere()) return;
    if (getIsHuawei()) {
      await callDeviceRegistrationTokenApi(token, 'android', HUAWEI_PUSH_KIT_SERVICE_NAME);
    }
    if (isStillHere()) await syncPushTopics('hms', getTopics(person));
  } catch (failure) {
    jLogger.error(failure, 'HMS Push Error');
  }
}

async function leaveFirebaseTopics(topics: readonly string[]): Promise<void> {
  const toDrop = getPushTopicsToDrop('fcm', topics);
  if (toDrop.length > 0 && (await canUnsubscribeFirebaseTopics({ platform: 'android' }))) {
    await dropPushTopics('fcm', toDrop, unsubscribeFromMsgTopic);
  }
}

/**
 * Unsubscribes from the topics of this person and of all earlier ones. Doesn't wait for the push
 * service.
 */
export async function unRegistrationNotification(
  person: PushPerson | null | undefined,
): Promise<void> {
  const topics = getTopics(person);
  const hasHuaweiServices = checkHMS();
  localNotifications.setBadgeCount(0).catch(() => undefined);
  // The next user must not see and open this person's notifications.
  localNotifications.cancelAllNotifications().catch(() => undefined);
  if (hasHuaweiServices) void dropPushTopics('hms', getPushTopicsToDrop('hms', topics));
  void leaveFirebaseTopics(hasHuaweiServices ? [] : topics);
}

/**
 * Registers the handler for messages that arrive in the background. Must be called before the first
 * render.
 */
export function initBackgroundNotificationListeners(): void {
  push.setBackgroundHandler(localNotifications.incrementBadgeCount);
}
