import { Misuse } from './Refusal.ts';
import type { World } from './World.ts';

/** Milliseconds since the epoch, by the world's clock. */
export const now = (world: World): number => Date.now() + world.clockOffset;

export const nowText = (world: World): string => new Date(now(world)).toISOString();

export function setClock(world: World, instant: string | number) {
  const time = new Date(instant).getTime();
  if (Number.isNaN(time)) throw new Misuse(`"now" is no point in time: ${instant}`);
  world.clockOffset = time - Date.now();
}

/** Calls `happen` with the world's clock set back by some hours. */
export function hoursAgo<Result>(world: World, hours: number, happen: () => Result): Result {
  const offset = world.clockOffset;
  world.clockOffset = offset - hours * 3_600_000;
  try {
    return happen();
  } finally {
    world.clockOffset = offset;
  }
}
