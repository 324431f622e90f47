import { create } from 'zustand';
import { whenPersonLeaves } from '@/core/session/forgetPerson';

const FLUSH_MS = 500;

/** What went to the console since the start, the newest first. */
export const useConsoleLines = create<{ lines: readonly string[] }>(() => ({ lines: [] }));

let captured: string[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;

function show(): void {
  timer = undefined;
  useConsoleLines.setState({ lines: [...captured].reverse() });
}

export function clearConsoleLines(): void {
  captured = [];
  show();
}

whenPersonLeaves(clearConsoleLines);

function toText(value: unknown): string {
  try {
    return String(value);
  } catch {
    // An object without a prototype can't be converted, and logging must not throw.
    return '[object]';
  }
}

/** Records `console.log` until the returned function is called. */
export function captureConsole(): () => void {
  const log = console.log;
  console.log = (...values: unknown[]) => {
    log(...values);
    captured.push(values.map(toText).join(' '));
    timer ??= setTimeout(show, FLUSH_MS);
  };
  return () => {
    console.log = log;
    clearTimeout(timer);
    timer = undefined;
  };
}
