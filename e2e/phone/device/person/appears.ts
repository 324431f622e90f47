import { setTimeout as wait } from 'node:timers/promises';
import { performanceNow } from '../becomePhone.ts';
import { hasFaults } from '../faults.ts';
import { seeTexts } from './see.ts';

const PATIENCE = 20_000;

/** Waits for something as a person does, and tells what is there instead. */
export async function appears<Found>(what: unknown, find: () => Found | undefined): Promise<Found> {
  const end = performanceNow() + PATIENCE;
  for (;;) {
    const found = find();
    if (found !== undefined) return found;
    // With a fault the journey has failed already.
    if (hasFaults() || performanceNow() > end)
      throw new Error(`${what} didn't appear. On the screen: ${seeTexts().join(' | ')}`);
    await wait(30);
  }
}

/** Answers the texts on the screen as soon as they stay the same for a while. */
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
