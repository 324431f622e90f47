import { push } from '@/platform/push';
import type { PushService } from '@/platform/push/contract';
import { jLogger } from '../logging/jLogger';
import { getStorage } from '../storage/getStorage';

const CALLS = {
  'subscribe to': push.subscribeToTopic,
  'unsubscribe from': push.unsubscribeFromTopic,
};

/** The topics for which the call succeeded; each failure is logged. */
async function callAll(
  call: keyof typeof CALLS,
  service: PushService,
  topics: readonly string[],
): Promise<string[]> {
  const done = await Promise.all(
    topics.map(async (topic) => {
      try {
        await CALLS[call](service, topic);
        return [topic];
      } catch (cause) {
        jLogger.warn(new Error(`Failed to ${call} ${topic}`, { cause }));
        return [];
      }
    }),
  );
  return done.flat();
}

/** Leaves the topics; one that can't be left stays listed, so that it is tried again. */
export async function dropPushTopics(
  service: PushService,
  topics: readonly string[],
): Promise<void> {
  const left = await callAll('unsubscribe from', service, topics);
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
  service: PushService,
  wanted: readonly string[],
): Promise<void> {
  const storage = getStorage();
  const listed = storage.getSubscribedPushTopics(service);
  const stale = listed.filter((topic) => !wanted.includes(topic));
  storage.setSubscribedPushTopics(service, [...wanted, ...stale]);
  await Promise.all([callAll('subscribe to', service, wanted), dropPushTopics(service, stale)]);
}

/** The topics of anybody who used this device, with the given ones. */
export const getPushTopicsToDrop = (service: PushService, topics: readonly string[]): string[] => [
  ...new Set([...getStorage().getSubscribedPushTopics(service), ...topics]),
];
