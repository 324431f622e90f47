/*
 * Expands a glob from the repository's root and joins each file's path with its parsed code,
 * imports and exports.
 */
import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { readModule } from './readModule.ts';

const ROOT = join(import.meta.dirname, '../..');

export const readModules = (pattern: string) =>
  globSync(pattern, { cwd: ROOT }).map((file) => ({
    file,
    ...readModule(file, readFileSync(join(ROOT, file), 'utf8')),
  }));
