import { spawn } from 'node:child_process';
import { copyPdfReader } from './copyPdfReader.ts';
import { isStale } from './isStale.ts';
import { joinScripts } from './joinScripts.ts';

export type Target = 'web' | 'phone';

/** `QUICK=1` leaves out what makes scripts small: a quarter of the time, for looking at one's own change. */
const isQuick = !!process.env.QUICK;

const COMMON = {
  CI: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  ...(isQuick ? {} : { EXPO_UNSTABLE_TREE_SHAKING: '1', EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1' }),
};

export type BuildOptions = {
  out?: string;
  /** Lets a test set what a phone would report. Never part of a build for people. */
  withDeviceHooks?: boolean;
};

/** Bundles the client: for a browser, or for the phone as Hermes bytecode. */
export function build(target: Target, plan: BuildOptions = {}): Promise<void> {
  const { out = `dist/${target}`, withDeviceHooks = false } = plan;
  const platform = target === 'web' ? 'web' : 'android';
  if (target === 'web') copyPdfReader();
  return new Promise((resolve, reject) => {
    const options = [
      '--platform',
      platform,
      '--output-dir',
      out,
      ...(isQuick ? ['--no-minify'] : []),
    ];
    const child = spawn('expo', ['export', ...options], {
      stdio: ['ignore', 'pipe', 'pipe'],
      env: {
        ...process.env,
        ...COMMON,
        ...(withDeviceHooks ? { EXPO_PUBLIC_DEVICE_HOOKS: '1' } : {}),
      },
    });
    const output: string[] = [];
    child.stdout.on('data', (chunk) => output.push(String(chunk)));
    child.stderr.on('data', (chunk) => output.push(String(chunk)));
    child.on('error', reject);
    child.on('exit', (code) => {
      if (code !== 0) return reject(new Error(`${target} bundle failed\n${output.join('')}`));
      if (target === 'web') joinScripts(out);
      resolve();
    });
  });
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
