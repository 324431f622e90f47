import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const SOURCES = [
  'src',
  'public',
  'index.ts',
  'app.json',
  'babel.config.cjs',
  'metro.config.cjs',
  'package-lock.json',
  'scripts/joinScripts.ts',
  'scripts/renameExported.cjs',
  // Both become part of the page of a test build.
  'scripts/phoneEngine',
  'e2e/phone/engineLacks.json',
];

/**
 * Written at the end of a build. A folder without it holds an interrupted build, which would show
 * blank pages.
 */
const getMark = (folder: string) => join(folder, '.built');

/** Marks the build as incomplete. Call the returned function when it is complete. */
export function beginBuild(folder: string): () => void {
  const begun = Date.now();
  rmSync(getMark(folder), { force: true });
  return () => writeFileSync(getMark(folder), String(begun));
}

/** Whether a source file has changed since the build began. */
export function isStale(folder: string): boolean {
  const mark = getMark(folder);
  if (!existsSync(mark)) return true;
  const builtAt = Number(readFileSync(mark, 'utf8'));
  const files = SOURCES.flatMap((source) =>
    statSync(source).isDirectory()
      ? readdirSync(source, { recursive: true }).map((name) => join(source, String(name)))
      : [source],
  );
  return files.some((file) => statSync(file).mtimeMs > builtAt);
}
