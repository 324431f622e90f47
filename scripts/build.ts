import { copyPdfReader } from './copyPdfReader.ts';
import { beginBuild, isStale } from './isStale.ts';
import { joinScripts } from './joinScripts.ts';
import { limitPage } from './phoneEngine/limitPage.ts';
import { runCommand } from './runCommand.ts';

type Target = 'web' | 'phone';

/** `QUICK=1` leaves out what makes scripts small: a quarter of the time, for looking at one's own change. */
const isQuick = !!process.env.QUICK;

const COMMON: Record<string, string> = {
  CI: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  ...(isQuick ? {} : { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1' }),
};

/** Shaking the phone's trees drops a declaration that its storage needs, and the client ends at its start. */
const SHAKEN: Record<string, string> = isQuick ? {} : { EXPO_UNSTABLE_TREE_SHAKING: '1' };

type BuildOptions = {
  out?: string;
  /** What the phone's client knows about its service; a browser hears it from the page. */
  settings?: object;
  /** Lets a test set what a phone would report, on an engine like the phone's. Never part of a build for people. */
  withDeviceHooks?: boolean;
};

/** Bundles the client for a browser or for the phone. */
export async function build(
  target: Target,
  { out = `dist/${target}`, settings, withDeviceHooks = false }: BuildOptions = {},
): Promise<void> {
  const endBuild = beginBuild(out);
  const platform = target === 'web' ? 'web' : 'android';
  const args = ['export', '--platform', platform, '--output-dir', out];
  if (target === 'web') copyPdfReader();
  // A test opens the phone's script; `compileForPhone` makes bytecode of the same file.
  else args.push('--no-bytecode');
  await runCommand('expo', [...args, ...(isQuick ? ['--no-minify'] : [])], {
    ...COMMON,
    ...(target === 'web' ? SHAKEN : {}),
    ...(settings ? { EXPO_PUBLIC_BUILD_SETTINGS: JSON.stringify(settings) } : {}),
    ...(withDeviceHooks ? { EXPO_PUBLIC_DEVICE_HOOKS: '1' } : {}),
  });
  if (target === 'web') joinScripts(out);
  if (target === 'web' && withDeviceHooks) limitPage(out);
  endBuild();
}

if (import.meta.main) {
  const target = process.argv[2] === 'phone' ? 'phone' : 'web';
  const out = process.argv.find((argument) => argument.startsWith('--out='))?.slice(6);
  const isWanted = !process.argv.includes('--if-stale') || isStale(out ?? `dist/${target}`);
  if (isWanted) {
    await build(target, { out, withDeviceHooks: process.argv.includes('--device-hooks') });
    console.log(`Built ${out ?? `dist/${target}`}`);
  }
}
