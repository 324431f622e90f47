import { posix } from 'node:path';

/**
 * Regular expressions are enough here, because the formatter always writes the same quotes and line
 * starts.
 */
const COMMENT = /\/\*[\s\S]*?\*\/|^\s*\/\/.*$/gm;
const STATEMENT = /^(?:import|export)\s+([^'";]*?)\s*\bfrom '([^']+)'/gm;
const WHOLE = /\bimport\(\s*'([^']+)'|^import '([^']+)'/gm;
const DECLARED =
  /^export (?:async )?(?:const|let|function|type|interface|class|enum) (\[[^\]]*\]|[\w$]+)/gm;
const LISTED = /^export (?:type )?\{([^}]*)\}/gm;

export type Import = {
  /**
   * Relative to the repository, without extension and without a platform's suffix such as `.web`.
   */
  path: string;
  /** `*` stands for all exports. */
  names: string[];
};

export const toModule = (file: string) =>
  file
    .replace(/\.tsx?$/, '')
    .replace(/\.web$/, '')
    .replace(/\/index$/, '');

const readNames = (list: string) =>
  list.split(',').flatMap((entry) => entry.trim().replace(/^type /, '') || []);

function readClause(clause: string): string[] {
  const [, list = ''] = /\{([\s\S]*)\}/.exec(clause) ?? [];
  const others = readNames(clause.replace(/^type\b/, '').replace(/\{[\s\S]*\}/, ''));
  return [
    ...readNames(list).map((name) => name.split(' as ')[0] ?? ''),
    ...others.map((name) => (name.startsWith('*') ? '*' : 'default')),
  ];
}

/**
 * Finds the imports from other modules of the repository and the exports. `file` is relative to the
 * repository.
 */
export function readModule(file: string, text: string) {
  const code = text.replace(COMMENT, '');
  const resolve = (path: string) =>
    toModule(
      path.startsWith('@/') ? path.replace('@', 'src') : posix.join(posix.dirname(file), path),
    );
  const imports: Import[] = [
    ...[...code.matchAll(STATEMENT)].map(([, clause = '', path = '']) => ({
      path,
      names: readClause(clause),
    })),
    ...[...code.matchAll(WHOLE)].map(([, loaded, run]) => ({
      path: loaded ?? run ?? '',
      names: ['*'],
    })),
  ]
    .filter(({ path }) => /^(?:@\/|\.)/.test(path))
    .map(({ path, names }) => ({ path: resolve(path), names }));
  const exports = [
    ...[...code.matchAll(DECLARED)].flatMap(([, name = '']) => name.match(/[\w$]+/g) ?? []),
    ...[...code.matchAll(LISTED)].flatMap(([, list = '']) =>
      readNames(list).map((name) => name.split(' as ').at(-1) ?? ''),
    ),
    ...(/^export default/m.test(code) ? ['default'] : []),
  ];
  return { code, imports, exports };
}
