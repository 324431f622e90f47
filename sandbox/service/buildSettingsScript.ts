import type { BuildSettings } from '../../src/platform/buildSettings/contract.ts';
import { now } from '../world/clock.ts';
import type { World } from '../world/World.ts';
import { followClock } from './followClock.ts';

/**
 * In milliseconds. Smaller differences are ignored, because a test may stop the page's clock for a
 * while.
 */
const TOLERANCE = 120_000;

/**
 * A script that runs before the client loads. If the world's clock was set, the page's clock
 * follows it; otherwise service and client would disagree on the time.
 */
export function buildSettingsScript(world: World, settings: BuildSettings): string {
  const lines = [`window.__BUILD_SETTINGS__ = ${JSON.stringify(settings)};`];
  if (world.clockOffset !== 0) lines.push(`(${followClock})(${now(world)}, ${TOLERANCE});`);
  return lines.join('\n');
}
