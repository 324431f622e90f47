/*
 * Turns the geolocation store into a single promise: a settled state resolves at once, otherwise a
 * subscription races a ten-second timer.
 */
import { type GeolocationState, useGeolocationStore } from './useGeolocationStore';

const LONGEST_WAIT = 10_000;

/**
 * Any known permission except "granted" settles the wait, even while `loading` is still true.
 */
const isSettled = ({ permission, loading }: GeolocationState) =>
  permission !== undefined && (permission !== 'granted' || !loading);

/** Returns the position, after waiting a while for a search that is still running. */
export function waitForPosition(): Promise<GeolocationState> {
  if (isSettled(useGeolocationStore.getState())) {
    return Promise.resolve(useGeolocationStore.getState());
  }
  return new Promise((resolve) => {
    const end = () => {
      clearTimeout(timer);
      stop();
      // After a timeout, this state may hold no position.
      resolve(useGeolocationStore.getState());
    };
    const timer = setTimeout(end, LONGEST_WAIT);
    const stop = useGeolocationStore.subscribe((state) => {
      if (isSettled(state)) end();
    });
  });
}
