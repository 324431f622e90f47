/** While the task runs, further calls wait for it instead of starting it again. */
export function shareWhileRunning<Arguments extends unknown[], Result>(
  task: (...values: Arguments) => Promise<Result>,
): (...values: Arguments) => Promise<Result> {
  let running: Promise<Result> | undefined;
  return (...values) => {
    running ??= task(...values).finally(() => {
      running = undefined;
    });
    return running;
  };
}
