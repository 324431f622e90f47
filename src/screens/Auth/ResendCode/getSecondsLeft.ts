/** Seconds after which another code may be asked for. */
const PAUSE = 60;

/** By the wall clock, so that time in the background counts; 0 once the pause is over. */
export function getSecondsLeft(sentAt: number, now: number): number {
  const elapsed = Math.max(0, Math.trunc((now - sentAt) / 1000));
  return Math.max(0, PAUSE - elapsed);
}
