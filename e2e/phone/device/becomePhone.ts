import { clearInterval, clearTimeout, setInterval, setTimeout } from 'node:timers';
import { runInNewContext } from 'node:vm';
import { followClock } from '../../../sandbox/service/followClock.ts';
import { limitEngine } from '../../../scripts/phoneEngine/limitEngine.ts';
import engineLacks from '../engineLacks.json' with { type: 'json' };
import { blame, describeError } from './faults.ts';
import { plan } from './plan.ts';

type Job = (...values: unknown[]) => unknown;
type ErrorUtils = { reportFatalError: (error: unknown) => void };

/** An error that nobody catches goes to React Native once that is there, as on a phone. */
export function run(job: Job, ...values: unknown[]) {
  try {
    job(...values);
  } catch (error) {
    const { ErrorUtils } = globalThis as { ErrorUtils?: ErrorUtils };
    if (ErrorUtils) ErrorUtils.reportFatalError(error);
    else blame(describeError(error));
  }
}

export const later = (job: Job, delay = 0) => setTimeout(run, delay, job);

/** Timers are numbers on a phone. */
const timers = new Map<number, NodeJS.Timeout>();
let lastTimer = 0;

type Start = (work: typeof run, delay: number, job: Job) => NodeJS.Timeout;

function startTimer(start: Start, job: Job, delay?: number) {
  lastTimer += 1;
  timers.set(lastTimer, start(run, delay ?? 0, job));
  return lastTimer;
}

function stopTimer(id: number) {
  clearTimeout(timers.get(id));
  clearInterval(timers.get(id));
  timers.delete(id);
}

/** By this React Native knows what it can leave to the engine. */
export const ENGINE = {
  hasPromise: () => true,
  useEngineQueue: () => true,
  enqueueJob: (job: Job) => void Promise.resolve().then(() => run(job)),
  getRuntimeProperties: () => ({}),
};

/**
 * Turns this process into the phone's engine. Nothing of Node stays in sight, since the client would
 * take it and miss it on a phone; what stand-ins need they have imported before.
 */
export function becomePhone() {
  const language: string[] = runInNewContext('Object.getOwnPropertyNames(globalThis)');
  const ofBoth = new Set(['atob', 'btoa', 'TextEncoder']);
  for (const name of Object.getOwnPropertyNames(globalThis))
    if (name === 'console' || !(language.includes(name) || ofBoth.has(name)))
      Reflect.deleteProperty(globalThis, name);
  if (plan.now !== undefined) followClock(plan.now, 0);
  limitEngine(engineLacks);
  Object.assign(globalThis, {
    global: globalThis,
    HermesInternal: ENGINE,
    setTimeout: (job: Job, delay?: number, ...values: unknown[]) =>
      startTimer(setTimeout, () => job(...values), delay),
    setInterval: (job: Job, delay?: number, ...values: unknown[]) =>
      startTimer(setInterval, () => job(...values), delay),
    clearTimeout: stopTimer,
    clearInterval: stopTimer,
    requestAnimationFrame: (job: Job) => startTimer(setTimeout, () => job(performanceNow()), 16),
    cancelAnimationFrame: stopTimer,
    nativePerformanceNow: performanceNow,
  });
}

const begun = process.hrtime.bigint();
const { hrtime } = process;
export const performanceNow = () => Number(hrtime.bigint() - begun) / 1e6;
