/*
 * Drives `followPosition` through a stubbed browser geolocation and a fake clock, and reads the
 * outcome from the shared store. The stub keeps the latest callbacks in `watch` and `request`, so
 * a test decides when the watch or a single request responds.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { followPosition } from './followPosition';
import { useGeolocationStore } from './useGeolocationStore';

type Answer = (position: object) => void;
type Refuse = (error: { message: string; code?: number }) => void;

const watch: { report?: Answer } = {};
const request: { answer?: Answer; refuse?: Refuse } = {};
const at = (latitude: number) => ({ coords: { latitude, longitude: 46, accuracy: 5 } });
const read = () => {
  const { loading, position } = useGeolocationStore.getState();
  return { loading, latitude: position?.latitude };
};

beforeEach(() => {
  vi.spyOn(console, 'error').mockReturnValue();
  vi.useFakeTimers({ now: new Date('2026-03-10T09:00:00Z') });
  // `true` replaces the whole state instead of merging into it.
  useGeolocationStore.setState(useGeolocationStore.getInitialState(), true);
  vi.stubGlobal('navigator', {
    geolocation: {
      watchPosition: (report: Answer) => {
        watch.report = report;
        return 1;
      },
      clearWatch: () => undefined,
      getCurrentPosition: (answer: Answer, refuse: Refuse) =>
        Object.assign(request, { answer, refuse }),
    },
  });
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('the search ends when no request finds a position, and a later position of the watch is still used', async () => {
  const stop = followPosition();
  // This failure isn't a denial, so the second attempt starts. Nobody answers it, and it is given
  // up after 30 s of timeout plus the 5 s margin: still searching at 34 s, over at 35 s.
  request.refuse?.({ message: 'Timeout expired' });
  await vi.advanceTimersByTimeAsync(34_000);
  expect(read()).toEqual({ loading: true, latitude: undefined });
  await vi.advanceTimersByTimeAsync(1000);
  expect(read()).toEqual({ loading: false, latitude: undefined });
  watch.report?.(at(24));
  expect(read()).toEqual({ loading: false, latitude: 24 });
  stop();
});

test('the search ends at once when the person denies the permission', async () => {
  const stop = followPosition();
  request.refuse?.({ message: 'User denied Geolocation', code: 1 });
  // Advancing by 0 ms lets the promises settle without reaching any time limit, so the denial
  // alone ends the search.
  await vi.advanceTimersByTimeAsync(0);
  expect(read().loading).toBe(false);
  stop();
});

test('a position is kept over a short pause, and forgotten after a long one', async () => {
  // Starting and stopping once sets the time of leaving by this test's clock.
  followPosition()();
  const stop = followPosition();
  watch.report?.(at(24));
  stop();
  // Both reports come after the stop and have to be ignored, which is why 24 is still expected.
  watch.report?.(at(25));
  request.answer?.(at(26));
  await vi.advanceTimersByTimeAsync(20_000);
  expect(read().latitude).toBe(24);
  followPosition()();
  expect(read().latitude).toBe(24);
  // The previous line's stop counts as leaving again, so the pause is 31 s, just over the 30 s for
  // which a position is kept.
  await vi.advanceTimersByTimeAsync(31_000);
  followPosition()();
  expect(read()).toEqual({ loading: true, latitude: undefined });
});
