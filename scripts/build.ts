import { copyPdfReader } from './copyPdfReader.ts';
import { beginBuild, isStale } from './isStale.ts';
import { joinScripts } from './joinScripts.ts';
import { limitPage } from './phoneEngine/limitPage.ts';
import { runCommand } from './runCommand.ts';

type Target = 'web' | 'phone';

/**
 * `QUICK=1` skips tree shaking and minifying: the build takes a quarter of the time, for looking at
 * one's own change.
 */
const isQuick = !!process.env.QUICK;

const COMMON: Record<string, string> = {
  CI: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  ...(isQuick ? {} : { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1' }),
};

/**
 * Only for browsers: in the phone's bundle, tree shaking removes a declaration that the storage
 * library needs, and the client crashes at its start.
 */
const SHAKEN: Record<string, string> = isQuick ? {} : { EXPO_UNSTABLE_TREE_SHAKING: '1' };

type BuildOptions = {
  out?: string;
  /** The build settings of the phone's client. A browser gets them from the page. */
  settings?: object;
  /**
   * Adds `window.device` for tests and limits the browser to what the phone's engine can do. Never
   * for production.
   */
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
  // Tests run the phone's JavaScript; `compileForPhone` turns the same file into bytecode.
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
