import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { appState } from '@/platform/appState';
import { todayDateClock } from '../clock/todayDateClock';

/**
 * In ms. Shorter absences don't count, because a file picker or a permission dialog also moves the
 * client to the background.
 */
const SHORT_ABSENCE = 30_000;

const listeners = new Set<() => void>();
let stopWatching: (() => void)[] = [];
let returns = 0;
let leftAt: number | undefined;
let day = todayDateClock.getSnapshot();

/**
 * Starts a new visit when the client returns from the background and when a new day begins. A
 * return on a new day counts once.
 */
function countReturn() {
  if (appState.current !== 'active') {
    leftAt ??= Date.now();
    return;
  }
  const isBack = leftAt !== undefined && Date.now() - leftAt >= SHORT_ABSENCE;
  const today = todayDateClock.getSnapshot();
  leftAt = undefined;
  if (!isBack && day === today) return;
  day = today;
  visitAgain();
}

/** Starts a new visit, also for somebody who has never left the screen. */
export function visitAgain(): void {
  returns += 1;
  for (const listener of [...listeners]) listener();
}

function subscribe(listener: () => void): () => void {
  if (listeners.size === 0) {
    day = todayDateClock.getSnapshot();
    stopWatching = [appState.subscribe(countReturn), todayDateClock.subscribe(countReturn)];
  }
  listeners.add(listener);
  return () => {
    if (!listeners.delete(listener) || listeners.size > 0) return;
    for (const stop of stopWatching) stop();
  };
}

/**
 * Calls `onVisit` when the surrounding screen comes to the front again. While it is in front, also
 * when the client returns from the background or a new day begins; `returnNumber` then identifies
 * that return. A component outside all screens counts as always in front.
 */
export function useNextVisits(onVisit: (returnNumber?: number) => void): void {
  const navigation = use(NavigationContext);
  const visit = useEffectEvent(onVisit);
  useEffect(() => {
    const stopReturns = subscribe(() => {
      if (navigation?.isFocused() ?? true) visit(returns);
    });
    const stopFocus = navigation?.addListener('focus', () => visit());
    return () => {
      stopReturns();
      stopFocus?.();
    };
  }, [navigation]);
}

/**
 * The number of visits of the surrounding screen. It is updated before the screen can be pressed.
 */
export function useVisits(): number {
  const isFocused = useIsFocused();
  const now = useSyncExternalStore(subscribe, () => returns);
  const [seen, setSeen] = useState({ visits: 0, isFocused: false, returns: now });
  if (isFocused !== seen.isFocused || (isFocused && now !== seen.returns)) {
    setSeen({ visits: seen.visits + Number(isFocused), isFocused, returns: now });
  }
  return seen.visits;
}
