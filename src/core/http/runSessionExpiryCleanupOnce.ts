let running: Promise<void> | undefined;

/** Several requests fail together when a session expires: they share one clean-up. */
export function runSessionExpiryCleanupOnce(task: () => Promise<void>): Promise<void> {
  running ??= task().finally(() => {
    running = undefined;
  });
  return running;
}
