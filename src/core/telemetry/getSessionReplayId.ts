let held = '';

/** Returns the first identifier that was passed, until the client restarts. */
export function getSessionReplayId(identifier?: string | null): string {
  held ||= identifier ?? '';
  return held;
}
