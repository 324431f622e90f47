import { expect, test } from 'vitest';
import { KEPT_EXPORTS } from './keptExports.ts';
import { toModule } from './readModule.ts';
import { readModules } from './readModules.ts';

/** The gallery loads its sections by their folder, so nothing imports them. */
const FOUND_BY_FOLDER = /\/gallery\//;
/**
 * Strings are ignored: the type of a store action contains the action's name, which is no use of
 * it.
 */
const TEXT = /'(?:[^'\\\n]|\\.)*'|"(?:[^"\\\n]|\\.)*"/g;
const TEST = /\.test\.tsx?$|^e2e\//;

test('everything that a module of the client exports is used', () => {
  const modules = readModules('{index.ts,{src,sandbox,e2e,scripts}/**/*.{ts,tsx}}');
  const used = new Set(
    modules
      .filter(({ file }) => !TEST.test(file))
      .flatMap(({ imports }) =>
        imports.flatMap(({ path, names }) => names.map((name) => `${path} ${name}`)),
      ),
  );
  const kept = new Set(Object.values(KEPT_EXPORTS).flat());
  const unused = modules
    .filter(
      ({ file }) => file.startsWith('src/') && !TEST.test(file) && !FOUND_BY_FOLDER.test(file),
    )
    .flatMap(({ file, exports, code }) => {
      const isUsed = (name: string) =>
        used.has(`${toModule(file)} ${name}`) ||
        used.has(`${toModule(file)} *`) ||
        // Or it is used in its own file, apart from its declaration.
        (code.replace(TEXT, '').match(/[\w$]+/g) ?? []).filter((word) => word === name).length > 1;
      return exports
        .filter((name) => !kept.has(name) && !isUsed(name))
        .map((name) => `${file}: ${name}`);
    });
  expect(
    unused,
    'Nothing but tests uses these: take them out, or say in scripts/lint/keptExports.ts why they stay',
  ).toEqual([]);
});
