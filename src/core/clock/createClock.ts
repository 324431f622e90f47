import dayjs, { type Dayjs } from 'dayjs';
import { useSyncExternalStore } from 'react';
import { appState } from '@/platform/appState';

type ClockSettings<Value> = {
  /** Identifies a period. The value only changes with the period. */
  getPeriod: (now: Dayjs) => number;
  toValue: (now: Dayjs) => Value;
  /** Milliseconds until the next period; undefined when time alone no longer changes it. */
  getDelay: (now: Dayjs) => number | undefined;
};

export type Clock<Value = Dayjs> = {
  subscribe: (listener: () => void) => () => void;
  /** Returns the same object throughout a period. */
  getSnapshot: () => Value;
  /** Notifies the listeners when something other than time has changed the value. */
  sync: () => void;
};

/**
 * A value that depends on the time and to which any number of components can subscribe. They share
 * one timer, which only runs while there are listeners. Timers may be suspended in the background,
 * so the value is also updated when the client returns from there.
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

/** While disabled, the value is read at each render, but its changes don't cause one. */
export function useClock<Value>(clock: Clock<Value>, isEnabled = true): Value {
  return useSyncExternalStore(isEnabled ? clock.subscribe : listenToNothing, clock.getSnapshot);
}
