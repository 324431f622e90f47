import { deviceStore } from './deviceStore';

const TAKEN_AT = 'launch_link_taken_at';
/** In milliseconds. A restart takes only seconds, so a later start is a new launch. */
const RESTART_TIME = 60_000;

let isTaken = false;

/**
 * After the client's code restarts, the system still reports the link that launched the client.
 * Call this before a restart, so that the link isn't opened again.
 */
export function rememberLaunchLink(): void {
  if (isTaken) deviceStore.set(TAKEN_AT, Date.now());
}

/** Whether the launch link was already opened before the code restarted. */
export function takeLaunchLink(): boolean {
  const takenAt = deviceStore.getNumber(TAKEN_AT) ?? 0;
  deviceStore.remove(TAKEN_AT);
  isTaken = true;
  return Date.now() - takenAt < RESTART_TIME;
}
