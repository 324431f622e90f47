/*
 * Drives the lock without React and records its state changes.
 */
import { expect, test, vi } from 'vitest';
import { createInFlightLock } from './useInFlightLock';

test('a second press is ignored until the first action has ended, even with an error', async () => {
  const changes: boolean[] = [];
  const run = createInFlightLock((isInFlight) => changes.push(isInFlight));
  const fail = vi.fn(async () => {
    throw new Error('refused');
  });
  run(fail);
  run(fail);
  await vi.waitFor(() => expect(changes).toEqual([true, false]));
  expect(fail).toHaveBeenCalledOnce();

  // The failed action has released the lock, so this press calls the action at once, before any
  // await.
  run(fail);
  expect(fail).toHaveBeenCalledTimes(2);
});
