/*
 * Checks with a fake clock that recorded lines reach the store in batches, and that recording ends
 * when it is stopped.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { captureConsole, useConsoleLines } from './consoleLines';

afterEach(() => vi.useRealTimers());

test('lines within half a second are shown in one update, the newest first', () => {
  vi.useFakeTimers();
  // Must come before `captureConsole`, which then wraps this mock. So "later" still counts as the
  // third write, though it isn't recorded.
  const write = vi.spyOn(console, 'log').mockImplementation(() => {});
  const show = vi.fn();
  useConsoleLines.subscribe(show);
  const stop = captureConsole();
  console.log('first', { a: 1 }, null);
  vi.advanceTimersByTime(400);
  console.log(Object.create(null), 2);
  vi.advanceTimersByTime(100);
  stop();
  console.log('later');
  vi.advanceTimersByTime(1000);

  expect(show).toHaveBeenCalledOnce();
  expect(useConsoleLines.getState().lines).toEqual(['[object] 2', 'first [object Object] null']);
  expect(write).toHaveBeenCalledTimes(3);
});
