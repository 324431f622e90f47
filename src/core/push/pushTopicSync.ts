import { push } from '@/platform/push';
import type { PushTopicService } from '@/platform/push/contract';
import { jLogger } from '../logging/jLogger';
import { getStorage } from '../storage/getStorage';
import { getMessagingToken } from './firebaseMessaging';

type TopicCall = (topic: string) => Promise<unknown>;

/** Calls the push service for each topic, logs errors, and returns the topics that succeeded. */
async function callAll(call: TopicCall, name: string, topics: readonly string[]) {
  const done = await Promise.all(
    topics.map(async (topic) => {
      try {
        await call(topic);
        return [topic];
      } catch (cause) {
        jLogger.warn(new Error(`Failed to ${name} ${topic}`, { cause }));
        return [];
      }
    }),
  );
  return done.flat();
}

const subscribeAt = (service: PushTopicService) => (topic: string) =>
  push.subscribeToTopic(service, topic);
const unsubscribeAt = (service: PushTopicService) => (topic: string) =>
  push.unsubscribeFromTopic(service, topic);

/** Unsubscribes from topics. One that fails stays in the stored list and is tried again later. */
export async function dropPushTopics(
  service: PushTopicService,
  topics: readonly string[],
  unsubscribe: TopicCall = unsubscribeAt(service),
): Promise<void> {
  const left = await callAll(unsubscribe, 'unsubscribe from', topics);
  if (left.length === 0) return;
  const storage = getStorage();
  const listed = storage.getSubscribedPushTopics(service);
  storage.setSubscribedPushTopics(
    service,
    listed.filter((topic) => !left.includes(topic)),
  );
}

/**
 * Subscribes the device to exactly these topics. All topics to which it may be subscribed are
 * stored before the push service is called, so that none is forgotten if the client closes
 * meanwhile.
 */
export async function syncPushTopics(
  service: PushTopicService,
  wanted: readonly string[],
  subscribe: TopicCall = subscribeAt(service),
  unsubscribe: TopicCall = unsubscribeAt(service),
): Promise<void> {
  const storage = getStorage();
  const listed = storage.getSubscribedPushTopics(service);
  const stale = listed.filter((topic) => !wanted.includes(topic));
  storage.setSubscribedPushTopics(service, [...wanted, ...stale]);
  await Promise.all([
    callAll(subscribe, 'subscribe to', wanted),
    dropPushTopics(service, stale, unsubscribe),
  ]);
}

type Device = { platform: string; getMessagingToken?: () => Promise<string | null> };

/** An iPhone can only unsubscribe while it has a token. */
export async function canUnsubscribeFirebaseTopics({
  platform,
  getMessagingToken: getToken = getMessagingToken,
}: Device): Promise<boolean> {
  return platform !== 'ios' || Boolean(await getToken().catch(() => null));
}

/** The given topics and those of all earlier users of this device. */
export const getPushTopicsToDrop = (
  service: PushTopicService,
  topics: readonly string[],
): string[] => [...new Set([...getStorage().getSubscribedPushTopics(service), ...topics])];
