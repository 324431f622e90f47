import { setTimeout as wait } from 'node:timers/promises';
import { performanceNow } from '../becomePhone.ts';
import { hasFaults } from '../faults.ts';
import { seeTexts } from './see.ts';

const PATIENCE = 20_000;

/**
 * Waits until `find` returns something. After a timeout, the error lists the texts on the screen.
 */
export async function appears<Found>(what: unknown, find: () => Found | undefined): Promise<Found> {
  const end = performanceNow() + PATIENCE;
  for (;;) {
    const found = find();
    if (found !== undefined) return found;
    // After a recorded fault the journey fails anyway.
    if (hasFaults() || performanceNow() > end)
      throw new Error(`${what} didn't appear. On the screen: ${seeTexts().join(' | ')}`);
    await wait(30);
  }
}

/** Returns the texts on the screen as soon as they have stopped changing. */
export async function rest(): Promise<string[]> {
  let texts: string[] = [];
  for (let [calm, looks] = [0, 0]; calm < 6 && looks < 100; looks++) {
    await wait(50);
    const now = seeTexts();
    calm = now.length > 0 && now.join() === texts.join() ? calm + 1 : 0;
    texts = now;
  }
  return texts;
}
