import { deviceStore } from './deviceStore';

const TAKEN_AT = 'launch_link_taken_at';
/** Later it must be another launch: the restart itself takes seconds. */
const RESTART_TIME = 60_000;

let isTaken = false;

/**
 * The system goes on telling the link that launched the client when its code has restarted. Call it
 * before a restart, so that nobody is sent there a second time.
 */
export function rememberLaunchLink(): void {
  if (isTaken) deviceStore.set(TAKEN_AT, Date.now());
}

/** Whether the launch link was followed before the restart that this run began with. */
export function takeLaunchLink(): boolean {
  const takenAt = deviceStore.getNumber(TAKEN_AT) ?? 0;
  deviceStore.remove(TAKEN_AT);
  isTaken = true;
  return Date.now() - takenAt < RESTART_TIME;
}
