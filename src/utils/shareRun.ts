/** Callers share one run of the task and its result; a failed run is forgotten, so the next call starts afresh. */
export function shareRun<Result>(task: () => Promise<Result>): () => Promise<Result> {
  let run: Promise<Result> | undefined;
  return () => {
    run ??= task().catch((error) => {
      run = undefined;
      throw error;
    });
    return run;
  };
}
