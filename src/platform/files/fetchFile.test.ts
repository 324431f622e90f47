/*
 * Checks with fake timers that `fetchFile` limits the silence between pieces and not the whole
 * duration.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { fetchFile } from './fetchFile';

afterEach(() => vi.useRealTimers());

/** A server that sends a piece each `pause` milliseconds, and falls silent after `count` of them. */
const sendSlowly = (pause: number, count: number, isWhole: boolean) => (signal: AbortSignal) => {
  let sent = 0;
  const body = new ReadableStream<Uint8Array>({
    // Passes the abort on to the stream, so that a waiting read rejects. Without this the download
    // would hang instead of failing.
    start: (controller) => signal.addEventListener('abort', () => controller.error(signal.reason)),
    pull: async (controller) => {
      // A promise that never resolves keeps the stream open without sending more, like a stalled
      // connection.
      if (sent === count) return isWhole ? controller.close() : new Promise(() => {});
      await new Promise((resolve) => setTimeout(resolve, pause));
      sent += 1;
      controller.enqueue(new TextEncoder().encode('page '));
    },
  });
  return Promise.resolve(new Response(body));
};

test.each([
  ['arrives although it takes two minutes', 20_000, 6, true],
  ['fails when its end never comes', 20_000, 3, false],
  ['fails when nothing comes at all', 20_000, 0, false],
])('a download %s', async (_, pause, count, isWhole) => {
  vi.useFakeTimers();
  const download = fetchFile('https://a.test/1.pdf', sendSlowly(pause, count, isWhole)).then(
    ({ bytes }) => new TextDecoder().decode(bytes),
    () => 'failed',
  );
  // Six pieces take 6 × 20,000 = 120,000 ms, four times the limit of 30,000, yet no gap exceeds
  // it. The extra 31,000 ms let the limit pass after the last piece.
  await vi.advanceTimersByTimeAsync(pause * count + 31_000);
  expect(await download).toBe(isWhole ? 'page '.repeat(count) : 'failed');
});
