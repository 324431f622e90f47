import { expect, test, vi } from 'vitest';
import { createInFlightLock } from './useInFlightLock';

test('a second press is dropped until the first has ended, also by failing', async () => {
  const changes: boolean[] = [];
  const run = createInFlightLock((isInFlight) => changes.push(isInFlight));
  const fail = vi.fn(async () => {
    throw new Error('refused');
  });
  run(fail);
  run(fail);
  await vi.waitFor(() => expect(changes).toEqual([true, false]));
  expect(fail).toHaveBeenCalledOnce();

  run(fail);
  expect(fail).toHaveBeenCalledTimes(2);
});
