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
  // The test build's page holds both.
  'scripts/phoneEngine',
  'e2e/phone/engineLacks.json',
];

/** Only a whole build has it: one that was cut short would show blank pages. */
const getMark = (folder: string) => join(folder, '.built');

/** Answers what to call when the build is whole. */
export function beginBuild(folder: string): () => void {
  const begun = Date.now();
  rmSync(getMark(folder), { force: true });
  return () => writeFileSync(getMark(folder), String(begun));
}

/** Whether anything that the client is made of changed since its build began. */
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
