import { existsSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

const SOURCES = [
  'src',
  'public',
  'index.ts',
  'app.json',
  'babel.config.cjs',
  'metro.config.cjs',
  'package-lock.json',
  // The test build's page holds both.
  'scripts/phoneEngine',
  'e2e/phone/engineLacks.json',
];

/** Whether anything that the client is made of changed after it was built. */
export function isStale(folder: string): boolean {
  const page = join(folder, 'index.html');
  if (!existsSync(page)) return true;
  const builtAt = statSync(page).mtimeMs;
  const files = SOURCES.flatMap((source) =>
    statSync(source).isDirectory()
      ? readdirSync(source, { recursive: true }).map((name) => join(source, String(name)))
      : [source],
  );
  return files.some((file) => statSync(file).mtimeMs > builtAt);
}
