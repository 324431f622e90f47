/** Whatever a person would suffer from, or Android refuse; a journey fails when there is any. */
const faults = new Set<string>();

/** The places around a component go on up to the root. */
const LINES = 15;

export const blame = (fault: string) =>
  void faults.add(fault.split('\n').slice(0, LINES).join('\n'));

export const hasFaults = () => faults.size > 0;

/** Errors of the client's second world aren't made by this one's `Error`. */
export const describeError = (error: unknown) =>
  String((Object(error) as { stack?: string }).stack ?? error);

export function takeFaults(): string[] {
  const all = [...faults];
  faults.clear();
  return all;
}
