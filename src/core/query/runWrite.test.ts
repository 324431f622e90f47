/*
 * Runs `runWrite` against the real `queryClient`, with spies in place of the alert and the error
 * report. Each test supplies `send` and so decides how a write ends, then looks at the outcome,
 * the invalidation, the alerts or the reports. Alerts come from `runWrite`, but reports come from
 * the mutation cache's `onError`, so one failure can cause either without the other.
 */
import { QueryObserver } from '@tanstack/react-query';
import { afterEach, expect, test, vi } from 'vitest';
import { alerts } from '@/platform/alerts';
import { telemetry } from '@/platform/telemetry';
import { ApiFailure } from '../http/ApiFailure';
import { queryClient } from './queryClient';
import { runWrite } from './runWrite';

const CHANGED = ['balance'];
const call = { url: '/x', method: 'POST' };
const said = vi.spyOn(alerts, 'alert').mockImplementation(() => {});
const reported = vi.spyOn(telemetry.errors, 'send').mockResolvedValue(undefined);

const write = (name: string, send: () => Promise<unknown>) =>
  runWrite({ name: [name], changes: [CHANGED], send });

// Forgets the recorded calls, but the spies keep their replaced implementations.
afterEach(() => {
  queryClient.clear();
  vi.clearAllMocks();
});

/**
 * Returns a function, so that the rejected promise is created only when the write is sent.
 */
const refusal = (status?: number) => () =>
  Promise.reject(new ApiFailure({ ...call, status, body: status && { error: 'No' } }));

test.each([
  ['a success', async () => ({ id: 1 }), { isRead: true, says: [], reports: 0 }],
  ['an error 400', refusal(400), { isRead: false, says: ['No'], reports: 0 }],
  ['an error 500', refusal(500), { isRead: true, says: ['No'], reports: 1 }],
  [
    'a time-out',
    () => Promise.reject(new ApiFailure({ ...call, isTimeout: true })),
    { isRead: true, says: [expect.stringContaining('Look whether it is there')], reports: 0 },
  ],
  [
    'a write without a connection',
    () => Promise.reject(new ApiFailure({ ...call, isUnsent: true })),
    { isRead: false, says: ['No internet connection'], reports: 0 },
  ],
])('the invalidation, alert and report after %s', async (_, send, { isRead, says, reports }) => {
  // Only a query that is in the cache can be invalidated. Nothing observes this one, so no reload
  // resets the mark.
  queryClient.setQueryData(CHANGED, 7);
  await write('file', send);
  expect(queryClient.getQueryState(CHANGED)?.isInvalidated).toBe(isRead);
  expect(said.mock.calls.map(([, text]) => text)).toEqual(says);
  await vi.waitFor(() => expect(reported).toHaveBeenCalledTimes(reports));
});

test("a second press sends nothing while the write runs, but doesn't wait for reloads", async () => {
  const { promise, resolve: answer } = Promise.withResolvers<unknown>();
  const send = vi.fn(() => promise);
  // Not awaited, so the write is still running when its name is used again.
  const first = write('file', send);
  expect(await write('file', send)).toEqual({ status: 'held' });
  void write('another', async () => undefined);
  await vi.waitFor(() => expect(send).toHaveBeenCalledOnce());
  // A query that never ends must not delay the write.
  const queryFn = () => new Promise<never>(() => {});
  // Invalidation refetches an observed query, so `first` would never end if `runWrite` waited for
  // reloads.
  const leave = new QueryObserver(queryClient, { queryKey: CHANGED, queryFn }).subscribe(() => {});
  answer('done');
  expect(await first).toEqual({ status: 'taken', answer: 'done' });
  expect(await write('file', async () => 'again')).toEqual({ status: 'taken', answer: 'again' });
  leave();
});

test('with its own `onError`, a failure shows no alert but is still reported', async () => {
  const onError = vi.fn();
  await runWrite({ name: ['file'], changes: [], send: refusal(403), onError });
  expect(onError).toHaveBeenCalledOnce();
  expect(said).not.toHaveBeenCalled();
  await vi.waitFor(() => expect(reported).toHaveBeenCalledOnce());
});

test('a write that fails after the sign-out shows no alert', async () => {
  const writing = write('file', refusal(400));
  // Removes the running mutation from the cache, but `send` still fails. `runWrite` then returns
  // the outcome before it would call `onError`.
  queryClient.clear();
  await writing;
  expect(said).not.toHaveBeenCalled();
});
