import { push } from '@/platform/push';
import type { PushTopicService } from '@/platform/push/contract';
import { jLogger } from '../logging/jLogger';
import { getStorage } from '../storage/getStorage';
import { getMessagingToken } from './firebaseMessaging';

type TopicCall = (topic: string) => Promise<unknown>;

/** The topics for which the call succeeded; each failure is logged. */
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

/** Leaves the topics; one that can't be left stays listed, so that it is tried again. */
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
 * Makes the device listen to exactly these topics. Every topic that it may be subscribed to is
 * listed before the push service is called, so that an interrupted run loses none.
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

/** An iPhone leaves topics only while it has a token. */
export async function canUnsubscribeFirebaseTopics({
  platform,
  getMessagingToken: getToken = getMessagingToken,
}: Device): Promise<boolean> {
  return platform !== 'ios' || Boolean(await getToken().catch(() => null));
}

/** The topics of anybody who used this device, with the given ones. */
export const getPushTopicsToDrop = (
  service: PushTopicService,
  topics: readonly string[],
): string[] => [...new Set([...getStorage().getSubscribedPushTopics(service), ...topics])];
