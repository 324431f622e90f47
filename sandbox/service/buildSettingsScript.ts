import type { BuildSettings } from '../../src/platform/buildSettings/contract.ts';
import { now } from '../world/clock.ts';
import type { World } from '../world/World.ts';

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

// Runs in the page, so it must not use anything from outside.
function followClock(worldTime: number, tolerance: number) {
  const PageDate = Date;
  const offset = worldTime - PageDate.now();
  if (Math.abs(offset) < tolerance) return;
  globalThis.Date = new Proxy(PageDate, {
    construct: (target, parameters, newTarget) =>
      parameters.length === 0
        ? Reflect.construct(target, [target.now() + offset], newTarget)
        : Reflect.construct(target, parameters, newTarget),
    apply: (target) => new target(target.now() + offset).toString(),
    get: (target, name) =>
      name === 'now' ? () => target.now() + offset : Reflect.get(target, name),
  });
}
