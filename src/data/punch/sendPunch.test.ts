/*
 * Checks how a punch survives a lost, accepted or refused response. A stubbed `fetch` answers
 * punches through `answerPunch` and other requests with the current `shift`. A test thus changes
 * the day's records by assigning `shift` and calling `read`. That variable, the query cache and
 * the awaited punch are shared, so the later cases start from the shift that the first test left.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { queryClient } from '@/core/query/queryClient';
import { dedupedInitializeMigratedStorage } from '@/core/storage/migratedStorage';
import { recallPunch, useAwaitedPunchStore } from './awaitedPunch';
import { hasNewPunch } from './findPunch';
import type { GeofencingLogBody } from './GeofencingLogBody';
import { getPunchRestrictionQueryOptions } from './punchRestrictionApi';
import { sendPunch } from './sendPunch';

let shift: object = { id: 1, actual_work_duration: 0 };
const answerPunch = vi.fn<() => Promise<Response>>();
vi.stubGlobal('fetch', async (address: string) =>
  address.includes('geofencing_logs')
    ? answerPunch()
    : Response.json({ data: { attendance_records: [{ employee_shifts: [shift] }] } }),
);

/**
 * `staleTime: 0` makes each call fetch again; a cached day would hide a changed `shift`.
 */
const read = () => queryClient.fetchQuery({ ...getPunchRestrictionQueryOptions(), staleTime: 0 });

const punch = () => sendPunch({ action: 'punch_in', log: {} as GeofencingLogBody });

beforeEach(async () => {
  await dedupedInitializeMigratedStorage();
  vi.useFakeTimers();
});
afterEach(() => vi.useRealTimers());

test('a punch without a response is recognised even when the day was reloaded while it was being sent', async () => {
  await read();
  answerPunch.mockImplementation(async () => {
    // The reload puts the new entry into the cache while the punch is under way. `before` must
    // therefore have been taken earlier, or nothing would look new.
    shift = { id: 1, in_time: '08:55 AM' };
    await read();
    throw new TypeError('Network request failed');
  });
  await punch();
  const before = useAwaitedPunchStore.getState().punch?.before;
  expect(hasNewPunch((await read()).shift_records, before ?? [])).toBe(true);
  shift = { id: 1, in_time: '08:55 AM', actual_work_duration: 1 };
  const after = (await read()).shift_records;
  // Worked time growing from 1 to 2 isn't a punch.
  shift = { id: 1, in_time: '08:55 AM', actual_work_duration: 2 };
  expect(hasNewPunch((await read()).shift_records, after)).toBe(false);
});

const refuse = (status: number) => async () => Response.json({ error: 'Not now' }, { status });

test.each([
  ['accepted', async () => Response.json({}), 30_000, true],
  ['rejected', refuse(400), 0, false],
  ['not found after an error', refuse(500), 45_000, false],
])('a punch that was %s', async (_, answer, passed, isAwaited) => {
  await read();
  answerPunch.mockImplementation(async () => {
    // The punch must be stored before the answer comes.
    expect(recallPunch()).toMatchObject({ action: 'punch_in', isAccepted: false });
    return answer();
  });
  // The handler is attached at once, because a refusal may reject while the timers advance.
  const sending = punch().catch(() => undefined);
  await vi.advanceTimersByTimeAsync(passed);
  await sending;
  // What a new start of the client would find.
  expect(recallPunch() !== null).toBe(isAwaited);
});
