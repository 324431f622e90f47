import { afterEach, beforeEach, expect, test, vi } from 'vitest';

beforeEach(() => {
  // One test leaves its listener subscribed. A fresh module gives the next test a clock without
  // listeners, timer or remembered day.
  vi.resetModules();
  vi.stubGlobal('document', Object.assign(new EventTarget(), { hidden: false }));
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

async function openClockAt(time: string) {
  vi.useFakeTimers({ now: new Date(time) });
  const { todayDateClock } = await import('./todayDateClock');
  const read = () => todayDateClock.getSnapshot().format('YYYY-MM-DD HH:mm');
  return { clock: todayDateClock, read };
}

function returnToForeground() {
  for (const hidden of [true, false]) {
    Object.assign(document, { hidden });
    document.dispatchEvent(new Event('visibilitychange'));
  }
}

test('listeners are called at midnight and share one timer', async () => {
  const { clock, read } = await openClockAt('2025-03-10T23:59:00');
  const heard: string[] = [];
  const stop = [clock.subscribe(() => heard.push(read())), clock.subscribe(() => undefined)];
  const before = clock.getSnapshot();
  vi.advanceTimersByTime(30_000);
  expect(clock.getSnapshot()).toBe(before);
  // Ends at 23:59:30 on 11 March, so exactly one midnight is passed. The single timer left is the
  // one set again for the next midnight.
  vi.advanceTimersByTime(24 * 3_600_000);
  expect(heard).toEqual(['2025-03-11 00:00']);
  expect(vi.getTimerCount()).toBe(1);
  for (const end of stop) end();
  expect(vi.getTimerCount()).toBe(0);
});

test('when a new day began in the background, listeners are called on the return', async () => {
  const { clock, read } = await openClockAt('2025-03-10T22:00:00');
  const heard: string[] = [];
  clock.subscribe(() => heard.push(read()));
  // Moves the time without firing timers, like a suspended client. Two midnights are skipped, yet
  // the return causes one call.
  vi.setSystemTime(new Date('2025-03-12T08:00:00'));
  returnToForeground();
  expect(heard).toEqual(['2025-03-12 00:00']);
});

test('without listeners, the clock still returns the new day after midnight', async () => {
  const { read } = await openClockAt('2025-03-10T22:00:00');
  // Makes the clock remember 10 March; the next read has to replace it without any timer.
  read();
  vi.setSystemTime(new Date('2025-03-11T06:00:00'));
  expect(read()).toBe('2025-03-11 00:00');
});
