import { device } from '@/platform/device';
import { localNotifications } from '@/platform/localNotifications';
import { push } from '@/platform/push';
import type { PushService } from '@/platform/push/contract';
import { BuildConfig } from '../config/BuildConfig';
import { getIsOci } from '../config/regions';
import { getIsHuawei } from '../device/getIsHuawei';
import { jLogger } from '../logging/jLogger';
import { getStorage } from '../storage/getStorage';
import { getNotificationChannels, type PushPerson } from './getNotificationChannels';
import { registerPushToken } from './pushTokenApi';
import { dropPushTopics, getPushTopicsToDrop, syncPushTopics } from './pushTopicSync';

const getTopics = (person: PushPerson | null | undefined) =>
  getNotificationChannels(person, {
    prefix: getIsOci() ? 'zqt_' : BuildConfig.PREFIX,
    slug: getStorage().slug,
  });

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
  const { hasHuaweiServices } = device.getFacts();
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
