/*
 * A mocked push service writes each call to `calls` as a sign and a topic, and rejects the topics
 * in `refused`. The tests compare these calls with the stored topic list, which starts as T2 and
 * T3 each time.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { getStorage } from '../storage/getStorage';
import { dedupedInitializeMigratedStorage } from '../storage/migratedStorage';
import { unRegistrationNotification } from './pushRegistration';
import { syncPushTopics } from './pushTopicSync';

const refused = new Set<string>();
const calls: string[] = [];

vi.mock('@/platform/push', () => {
  const call = (sign: string) => async (_: string, topic: string) => {
    calls.push(sign + topic);
    if (refused.has(topic)) throw new Error('refused');
  };
  const getToken = () => Promise.reject(new Error('no connection'));
  return { push: { subscribeToTopic: call('+'), unsubscribeFromTopic: call('-'), getToken } };
});
vi.spyOn(console, 'warn').mockImplementation(() => {});

const listed = () => getStorage().getSubscribedPushTopics('fcm');

beforeEach(async () => {
  await dedupedInitializeMigratedStorage();
  getStorage().setSubscribedPushTopics('fcm', ['T2', 'T3']);
  calls.length = 0;
  refused.clear();
});

// Each row has a title, the topics that fail and the list stored at the end. T1 stays listed even
// if joining fails, because the list holds all topics that may be subscribed.
test.each([
  ['everything succeeds', [], ['T1', 'T2']],
  ['a topic cannot be left', ['T3'], ['T1', 'T2', 'T3']],
  ['a topic cannot be joined', ['T1'], ['T1', 'T2']],
])('the stored list of topics when %s', async (_, failing, expected) => {
  for (const topic of failing) refused.add(topic);
  const run = syncPushTopics('fcm', ['T1', 'T2']);
  // Checked before the await: the union of wanted and stale topics is stored before any call has
  // finished.
  expect(listed()).toEqual(['T1', 'T2', 'T3']);
  await run;
  // Sorted, so that the order of the parallel calls doesn't matter.
  expect(calls.sort()).toEqual(['+T1', '+T2', '-T3']);
  expect(listed()).toEqual(expected);
});

test('signing out unsubscribes from the topics of all earlier users, even without a token', async () => {
  await unRegistrationNotification({ id: 42 });
  // Signing out doesn't wait for the push service, so the list empties later.
  await vi.waitFor(() => expect(listed()).toEqual([]));
  expect(calls.slice(0, 3)).toEqual(['-T2', '-T3', '-kelvo_42_employee']);
});
