/*
 * Tests the layers twice: the imports of the modules in `src` must obey `mayImport`, and a table
 * of examples pins down what `mayImport` itself answers, so that loosening the rule by mistake
 * fails too.
 */
import { expect, test } from 'vitest';
import { mayImport } from './layers.ts';
import { readModules } from './readModules.ts';

test('imports go one way', () => {
  // `mayImport` takes paths below `src`, so both lose their first four characters:
  // `src/data/store.ts` becomes `data/store.ts`. Imports from outside `src/` are skipped.
  const wrong = readModules('src/**/*.{ts,tsx}').flatMap(({ file, imports }) =>
    imports
      .filter(({ path }) => path.startsWith('src/') && !mayImport(file.slice(4), path.slice(4)))
      .map(({ path }) => `${file} imports ${path}`),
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
