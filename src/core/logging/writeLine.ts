/*
 * Writes log lines to the console, either at once or gathered until the client is idle. Both ways
 * drop levels below the minimum, which is `info` in production.
 */
import { whenIdle } from '@/utils/whenIdle';
import { IS_PROD_MODE } from '../config/BuildConfig';

const LEVELS = { debug: 0, info: 1, warn: 2, error: 3 } as const;
const CONSOLE_METHODS = { debug: 'log', info: 'info', warn: 'warn', error: 'error' } as const;

export type Level = keyof typeof LEVELS;

const MINIMUM: Level = IS_PROD_MODE ? 'info' : 'debug';

export function writeAtOnce(level: Level, values: unknown[]): void {
  if (LEVELS[level] < LEVELS[MINIMUM]) return;
  const time = new Date().toTimeString().slice(0, 8);
  console[CONSOLE_METHODS[level]](`${time} | ${level.toUpperCase()} |`, ...values);
}

let waiting: [Level, unknown[]][] = [];

function writeWaiting(): void {
  const lines = waiting;
  // Emptied before writing, so a line logged meanwhile starts a new queue and schedules its own
  // run.
  waiting = [];
  for (const [level, values] of lines) writeAtOnce(level, values);
}

/** Logs when the client is idle, because formatting large values would block the screen. */
export function writeWhenIdle(level: Level, values: unknown[]): void {
  if (LEVELS[level] < LEVELS[MINIMUM]) return;
  waiting.push([level, values]);
  // Only the first waiting line schedules a run, which then writes all that have gathered.
  if (waiting.length === 1) whenIdle(writeWaiting);
}
