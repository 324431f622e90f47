import { localNotifications } from '@/platform/localNotifications';
import { push } from '@/platform/push';
import type { PushService } from '@/platform/push/contract';
import { BuildConfig } from '../config/BuildConfig';
import { getIsOci } from '../config/regions';
import { checkHMS, getIsHuawei } from '../device/getIsHuawei';
import { jLogger } from '../logging/jLogger';
import { getStorage } from '../storage/getStorage';
import { getNotificationChannels, isAdmin } from './getNotificationChannels';
import { registerPushToken } from './pushTokenApi';
import { dropPushTopics, getPushTopicsToDrop, syncPushTopics } from './pushTopicSync';

/** What push topics are made of; the signed-in employee's record has this shape. */
export type PushPerson = {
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

/** Registers the device with one push service and listens to the person's topics there. */
export async function registerForPush(service: PushService, person: PushPerson): Promise<void> {
  try {
    const token = await push.getToken(service);
    if (!token) return;
    // With both services on a device its own messages come through Google's.
    if (service === (getIsHuawei() ? 'hms' : 'fcm')) await registerPushToken(token);
    await syncPushTopics(service, getTopics(person));
  } catch (failure) {
    jLogger.error(failure, `Push registration failed: ${service}`);
  }
}

/** A device without a token has joined nothing; what stays listed is dropped at the next chance. */
async function leaveTopics(service: PushService, topics: readonly string[]): Promise<void> {
  const token = await push.getToken(service).catch(() => null);
  if (token) await dropPushTopics(service, getPushTopicsToDrop(service, topics));
}

/** Leaves the person's topics and those of anybody before. Answers at once; the rest runs on. */
export async function unRegistrationNotification(
  person: PushPerson | null | undefined,
): Promise<void> {
  const topics = getTopics(person);
  const hasHuaweiServices = checkHMS();
  localNotifications.setBadge(0).catch(() => undefined);
  if (hasHuaweiServices) leaveTopics('hms', topics);
  leaveTopics('fcm', hasHuaweiServices ? [] : topics);
}

/** What runs for messages while nobody looks at the client. Called before anything is drawn. */
export function initBackgroundNotificationListeners(): void {
  push.setBackgroundHandler(async () => {
    await localNotifications.setBadge((await localNotifications.getBadge()) + 1);
  });
}
