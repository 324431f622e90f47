import { globSync, rmSync } from 'node:fs';
import { getBuildSettings } from '../../sandbox/world/settings.ts';
import { build } from '../../scripts/build.ts';
import { isStale } from '../../scripts/isStale.ts';
import { EVENTS_NAME, SERVICE_NAME } from './device/PhonePlan.ts';

const OUT = 'dist/phone';

/** Finds the client's bundle, whose file name contains a hash of its content. */
export function findBundle(): string {
  const [bundle] = globSync(`${OUT}/_expo/static/js/android/*.js`);
  if (!bundle) throw new Error(`There is no client for the phone in ${OUT}`);
  return bundle;
}

/**
 * Builds the phone's client as for a release, but for the local service and as JavaScript that Node
 * can run.
 */
export async function buildBundle() {
  rmSync(OUT, { recursive: true, force: true });
  const buildSettings = { MIXPANEL_API_URL: `http://${EVENTS_NAME}` };
  const settings = getBuildSettings({ buildSettings }, `http://${SERVICE_NAME}`);
  await build('phone', { out: OUT, settings });
}

if (import.meta.main && (!process.argv.includes('--if-stale') || isStale(OUT))) await buildBundle();
