import { clearInterval, clearTimeout, setInterval, setTimeout } from 'node:timers';
import { runInNewContext } from 'node:vm';
import { followClock } from '../../../sandbox/service/followClock.ts';
import { limitEngine } from '../../../scripts/phoneEngine/limitEngine.ts';
import engineLacks from '../engineLacks.json' with { type: 'json' };
import { blame, describeError } from './faults.ts';
import { plan } from './plan.ts';

type Job = (...values: unknown[]) => unknown;
type ErrorUtils = { reportFatalError: (error: unknown) => void };

/** Runs a task. As on a phone, React Native handles an uncaught error as soon as it is loaded. */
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

/** On a phone, timers are numbers, not objects as in Node. */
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

/** React Native checks this object to find out what the engine can do itself. */
export const ENGINE = {
  hasPromise: () => true,
  useEngineQueue: () => true,
  enqueueJob: (job: Job) => void Promise.resolve().then(() => run(job)),
  getRuntimeProperties: () => ({}),
};

/**
 * Turns the globals of this process into those of the phone's engine. Node's own globals are
 * removed: the client would use them here, and fail on a phone. The stand-ins import what they need
 * from Node before.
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
