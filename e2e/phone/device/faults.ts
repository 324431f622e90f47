/**
 * Errors that people would notice or that Android would report. A journey fails if there are any.
 */
const faults = new Set<string>();

/** A component stack goes up to the root. Only its first lines help. */
const LINES = 15;

export const blame = (fault: string) =>
  void faults.add(fault.split('\n').slice(0, LINES).join('\n'));

export const hasFaults = () => faults.size > 0;

/** Errors of the animation context are no instances of this context's `Error`. */
export const describeError = (error: unknown) =>
  String((Object(error) as { stack?: string }).stack ?? error);

export function takeFaults(): string[] {
  const all = [...faults];
  faults.clear();
  return all;
}
