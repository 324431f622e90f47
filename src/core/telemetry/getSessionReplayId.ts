let held = '';

/** The first identifier given is held until the process ends. */
export function getSessionReplayId(identifier?: string | null): string {
  held ||= identifier ?? '';
  return held;
}
