import { execFileSync } from 'node:child_process';
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { runInNewContext } from 'node:vm';

/**
 * Writes `engineLacks.json`: what Node's engine and browsers have and the phone's lacks. Needed when
 * React Native comes with a newer engine: `node e2e/phone/listEngineLacks.ts <hermes>`, the engine's
 * own shell, built from the source that `hermes-compiler` names.
 */
const LIST_NAMES = `(() => {
  const names = {};
  const visit = (path, value) => {
    names[path] = Object.getOwnPropertyNames(value);
    for (const name of names[path]) {
      const member = Object.getOwnPropertyDescriptor(value, name).value;
      const isNew = name === 'prototype' || (path === 'globalThis' && name !== 'globalThis');
      if (isNew && Object(member) === member) visit(path === 'globalThis' ? name : path + '.' + name, member);
    }
  };
  visit('globalThis', globalThis);
  visit('Int8Array.__proto__', Object.getPrototypeOf(Int8Array));
  return JSON.stringify(names);
})()`;

/** Names that only Node has, that React Native adds itself, or that only describe a function. */
const IGNORED =
  /^(globalThis\.console|console\..*|.*\.(length|name|arguments|caller|stackTraceLimit))$/;

type Names = Record<string, string[]>;

function askEngine(shell: string): Names {
  const file = join(mkdtempSync(join(tmpdir(), 'engine-')), 'names.js');
  writeFileSync(file, `print(${LIST_NAMES})`);
  return JSON.parse(execFileSync(shell, ['-w', file], { encoding: 'utf8' }));
}

const [shell] = process.argv.slice(2);
if (!shell) throw new Error("Name the phone's engine: node e2e/phone/listEngineLacks.ts <hermes>");
const phone = askEngine(shell);
const node: Names = JSON.parse(runInNewContext(LIST_NAMES));
const lacks: Names = {};
for (const [path, names] of Object.entries(node)) {
  const missing = names.filter(
    (name) => phone[path] && !phone[path].includes(name) && !IGNORED.test(`${path}.${name}`),
  );
  if (missing.length > 0) lacks[path] = missing.sort();
}
writeFileSync(new URL('engineLacks.json', import.meta.url), `${JSON.stringify(lacks, null, 2)}\n`);
