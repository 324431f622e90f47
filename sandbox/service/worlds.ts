/*
 * Finds the world that a host name stands for, and builds or changes worlds from a plan. A new
 * world passes through its clock, its scenario, the plan's changes and the staff lists, in that
 * order, before it enters the shared map.
 */
import { scenarios } from '../scenarios/scenarios.ts';
import { applyChanges, type Changes } from '../world/changes.ts';
import { setClock } from '../world/clock.ts';
import { makeStaffLists } from '../world/profiles/directory.ts';
import { Misuse } from '../world/Refusal.ts';
import { applySettings, type Settings } from '../world/settings.ts';
import { makeWorld, type World } from '../world/World.ts';

export const DEMO = 'demo';

export type WorldPlan = {
  scenario?: string;
  now?: string | number;
  settings?: Settings;
  set?: Changes;
};

export type Worlds = Map<string, World>;

/** `journey-1.localhost:4000` is the world "journey-1"; every other name of this machine is the demo. */
export function worldNameOf(host: string): string {
  const name = host.toLowerCase().replace(/:\d+$/, '');
  return name.endsWith('.localhost') ? name.slice(0, -'.localhost'.length) : DEMO;
}

export function createWorld(worlds: Worlds, name: string, port: string, plan: WorldPlan): World {
  // One to 63 characters, the longest label that a host name allows.
  if (!/^[a-z0-9]([a-z0-9_-]{0,61}[a-z0-9])?$/.test(name)) {
    throw new Misuse(`"${name}" can't be part of a host name`);
  }
  const scenarioName = plan.scenario ?? DEMO;
  // `hasOwn` keeps inherited names such as "constructor" from passing as scenarios.
  const scenario = Object.hasOwn(scenarios, scenarioName) ? scenarios[scenarioName] : undefined;
  if (!scenario) {
    throw new Misuse(
      `No scenario "${scenarioName}"; there are ${Object.keys(scenarios).join(', ')}`,
    );
  }
  const host = name === DEMO ? 'localhost' : `${name}.localhost`;
  // An empty port leaves out the colon too.
  const world = makeWorld(name, `http://${host}${port && `:${port}`}`);
  // Set before the scenario runs, so that it already sees the planned time.
  if (plan.now !== undefined) setClock(world, plan.now);
  scenario(world);
  // After the scenario, whose records the plan may change.
  changeWorld(world, { settings: plan.settings, set: plan.set });
  makeStaffLists(world);
  // Stored last: a plan that throws leaves the map as it was.
  worlds.set(name, world);
  return world;
}

export function changeWorld(world: World, { now, settings, set }: Omit<WorldPlan, 'scenario'>) {
  if (now !== undefined) setClock(world, now);
  if (settings) applySettings(world, settings);
  if (set) applyChanges(world, set);
}
