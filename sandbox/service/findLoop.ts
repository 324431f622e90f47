import type { ReceivedCall, World } from '../world/World.ts';

const MOST = 40;
/** In ms of real time: the clock of a world may stand still or jump. */
const PERIOD = 5000;

const askedAt = new WeakMap<World, Map<string, number[]>>();

/**
 * Returns a problem when the client reads the same data so often that it can only be a loop, such as
 * a failed request that is sent again each time its own error is drawn.
 */
export function findLoop(world: World, { method, path, query }: ReceivedCall): string | undefined {
  if (method !== 'GET') return undefined;
  const times = askedAt.get(world) ?? new Map<string, number[]>();
  askedAt.set(world, times);
  const address = `${path}?${JSON.stringify(query)}`;
  const now = performance.now();
  const recent = [...(times.get(address) ?? []).filter((at) => now - at < PERIOD), now];
  times.set(address, recent);
  // Once is enough for the whole loop.
  return recent.length === MOST + 1 ? 'Read more than 40 times within 5 seconds' : undefined;
}
