import { fork } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import type { Commands, Order, Outcome } from './device/commands.ts';
import { type PhonePlan, PLAN_VARIABLE } from './device/PhonePlan.ts';

/** A journey's access to a phone. Every command runs in the phone's own process. */
export type Phone = {
  [Name in keyof Commands]: (
    ...values: Parameters<Commands[Name]>
  ) => Promise<Awaited<ReturnType<Commands[Name]>>>;
} & { end: () => void };

const DEVICE = fileURLToPath(new URL('device/main.ts', import.meta.url));

export function startPhone(plan: PhonePlan): Phone {
  const device = fork(DEVICE, [], {
    // The phone's process must not inherit the Node options of the test runner.
    execArgv: [],
    env: { NODE_ENV: 'production', TZ: 'Asia/Riyadh', [PLAN_VARIABLE]: JSON.stringify(plan) },
    serialization: 'advanced',
  });
  const waiting = new Map<number, (outcome: Outcome) => void>();
  device.on('message', (outcome: Outcome) => {
    waiting.get(outcome.id)?.(outcome);
    waiting.delete(outcome.id);
  });
  device.on('exit', () => {
    for (const [id, tell] of waiting) tell({ id, failure: 'The phone has ended' });
  });
  const order = (name: keyof Commands, values: unknown[]) =>
    new Promise((resolve, reject) => {
      const id = waiting.size === 0 ? 1 : Math.max(...waiting.keys()) + 1;
      waiting.set(id, ({ result, failure }) =>
        failure === undefined ? resolve(result) : reject(new Error(failure)),
      );
      device.send({ id, name, values } satisfies Order);
    });
  return new Proxy({} as Phone, {
    get: (_, name) => {
      // `await` reads `then` to find out whether the phone is a promise.
      if (name === 'then') return undefined;
      if (name === 'end') return () => device.kill();
      return (...values: unknown[]) => order(name as keyof Commands, values);
    },
  });
}
