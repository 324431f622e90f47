import { globSync, readFileSync } from 'node:fs';
import { join, posix } from 'node:path';
import { expect, test } from 'vitest';
import { mayImport } from './layers.ts';

const SRC = join(import.meta.dirname, '../../src');
const IMPORT = /\b(?:from|import)\s*\(?\s*'(@\/|\.\.?\/)([^']+)'/g;

/** What a file imports of `src`, whichever way it is written. */
const findImports = (file: string) =>
  [...readFileSync(join(SRC, file), 'utf8').matchAll(IMPORT)].map(([, start, path = '']) =>
    start === '@/' ? path : posix.join(posix.dirname(file), `${start}${path}`),
  );

test('imports go one way', () => {
  const wrong = globSync('**/*.{ts,tsx}', { cwd: SRC }).flatMap((file) =>
    findImports(file)
      .filter((imported) => !imported.startsWith('..') && !mayImport(file, imported))
      .map((imported) => `src/${file} imports src/${imported}`),
  );
  expect(
    wrong,
    'Folders import only what lies below them (scripts/lint/layers.ts). What two of them share moves down.',
  ).toEqual([]);
});

test.each([
  ['screens/App/Team/TeamScreen.tsx', 'requests/kinds/requestKinds', true],
  ['screens/App/Team/TeamScreen.tsx', 'screens/App/Team/useTeam', true],
  ['screens/App/Team/TeamScreen.tsx', 'screens/App/Leaves/useLeaves', false],
  ['screens/App/Team/TeamScreen.tsx', 'firstGeneration/Team/useTeam', false],
  ['firstGeneration/Team/TeamScreen.tsx', 'navigation/firstScreens', false],
  ['firstGeneration/tabs/TabBar.tsx', 'navigation/firstScreens', true],
  ['data/store.ts', 'components/fields/TextField', false],
  ['app/App.tsx', 'firstGeneration/start/firstGeneration', false],
])('%s may import %s: %s', (file, imported, isAllowed) => {
  expect(mayImport(file, imported)).toBe(isAllowed);
});
