import { type GeolocationState, useGeolocationStore } from './useGeolocationStore';

const LONGEST_WAIT = 10_000;

const isSettled = ({ permission, loading }: GeolocationState) =>
  permission !== undefined && (permission !== 'granted' || !loading);

/** Where the device is, once a search that has just begun has had its chance. */
export function waitForPosition(): Promise<GeolocationState> {
  if (isSettled(useGeolocationStore.getState())) {
    return Promise.resolve(useGeolocationStore.getState());
  }
  return new Promise((resolve) => {
    const end = () => {
      clearTimeout(timer);
      stop();
      resolve(useGeolocationStore.getState());
    };
    const timer = setTimeout(end, LONGEST_WAIT);
    const stop = useGeolocationStore.subscribe((state) => {
      if (isSettled(state)) end();
    });
  });
}
