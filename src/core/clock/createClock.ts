import dayjs, { type Dayjs } from 'dayjs';
import { useSyncExternalStore } from 'react';
import { appState } from '@/platform/appState';

type ClockSettings<Value> = {
  /** Moments with the same period show the same value. */
  getPeriod: (now: Dayjs) => number;
  toValue: (now: Dayjs) => Value;
  /** Milliseconds until the period changes; nothing when it no longer does by itself. */
  getDelay: (now: Dayjs) => number | undefined;
};

export type Clock<Value = Dayjs> = {
  subscribe: (listener: () => void) => () => void;
  /** The same value, by identity, throughout a period. */
  getSnapshot: () => Value;
  /** Tells the listeners that something else than time has changed the value. */
  sync: () => void;
};

/**
 * A value that follows the time and that any number of screens can watch. One timer serves them all,
 * and none runs while nobody listens; a return to the foreground counts as a tick, since timers sleep
 * in the background.
 */
export function createClock<Value = Dayjs>(settings: ClockSettings<Value>): Clock<Value> {
  const listeners = new Set<() => void>();
  let shown: { period: number; value: Value } | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let stopWatchingAppState: (() => void) | undefined;

  function schedule() {
    clearTimeout(timer);
    const delay = settings.getDelay(dayjs());
    if (delay !== undefined && listeners.size > 0) timer = setTimeout(sync, delay);
  }

  function sync() {
    for (const listener of [...listeners]) listener();
    schedule();
  }

  return {
    sync,
    subscribe: (listener) => {
      listeners.add(listener);
      if (listeners.size === 1) {
        schedule();
        stopWatchingAppState = appState.subscribe((status) => {
          if (status === 'active') sync();
        });
      }
      return () => {
        if (!listeners.delete(listener) || listeners.size > 0) return;
        clearTimeout(timer);
        stopWatchingAppState?.();
      };
    },
    getSnapshot: () => {
      const now = dayjs();
      const period = settings.getPeriod(now);
      if (shown?.period !== period) shown = { period, value: settings.toValue(now) };
      return shown.value;
    },
  };
}

const listenToNothing = () => () => undefined;

/** While disabled, the value is read at each render but never causes one. */
export function useClock<Value>(clock: Clock<Value>, isEnabled = true): Value {
  return useSyncExternalStore(isEnabled ? clock.subscribe : listenToNothing, clock.getSnapshot);
}
