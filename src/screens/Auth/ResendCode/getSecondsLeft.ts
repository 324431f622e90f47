/** Seconds until another code may be requested. */
const PAUSE = 60;

/** Calculated from the clock, so that time in the background counts as well. 0 after the pause. */
export function getSecondsLeft(sentAt: number, now: number): number {
  const elapsed = Math.max(0, Math.trunc((now - sentAt) / 1000));
  return Math.max(0, PAUSE - elapsed);
}
