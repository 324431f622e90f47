import type { BuildSettings } from '../../src/platform/buildSettings/contract.ts';
import { now } from '../world/clock.ts';
import type { World } from '../world/World.ts';
import { followClock } from './followClock.ts';

/** Clocks that differ by less agree: a test's own clock may stand still for a while. */
const TOLERANCE = 120_000;

/**
 * What the page needs before the client loads. A world whose clock was set takes its page along, or a morning
 * in the service would meet an evening in the client.
 */
export function buildSettingsScript(world: World, settings: BuildSettings): string {
  const lines = [`window.__BUILD_SETTINGS__ = ${JSON.stringify(settings)};`];
  if (world.clockOffset !== 0) lines.push(`(${followClock})(${now(world)}, ${TOLERANCE});`);
  return lines.join('\n');
}
