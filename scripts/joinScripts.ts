import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const PLACE = '/_expo/static/js/web/';
/** A list of the scripts that an `import()` fetches, the imported module's own first. */
const LIST = /\["\/_expo\/static\/js\/web\/[^\]]*"\]/g;
/** In characters. Larger shared scripts stay separate, so that no page loads them twice. */
const SMALL = 20_000;
/** Scripts that at least this share of all screens needs go into the common ones. */
const POPULAR = 1 / 3;
/**
 * In characters. Larger shared scripts are libraries, of which each screen uses only a small part.
 */
const LIBRARY = 400_000;
/**
 * The scripts of the first screen for each kind of start, and of what is likely to be pressed
 * there. `public/index.html` loads them at the same time as the first script.
 */
const FIRST_SCREENS = {
  home: ['AppStack', 'HomeScreenV3', 'prefetchRequests'],
  signIn: ['SignInScreen'],
  company: ['LoginContainer'],
};
const HINT = '//# allFunctionsCalledOnLoad';
/**
 * The first script is divided into these parts, which the browser compiles in parallel, and one
 * that runs them.
 */
const PARTS = ['1', '2', '3', '4'];
/** The end of the first script, which runs the modules that are defined above it. */
const RUN = /(?:\n__r\(\d+\);)+\s*$/;

/** The line that tells the bundler's loader that all modules of a script are defined. */
const DONE = /^\(function\(\)\{.*"__expo_chunk_completion__".*$\n?/gm;

/**
 * Throws if the pattern isn't found: a new version of the bundler may write other code, and a
 * partly rewritten client would be broken.
 */
function find(text: string, pattern: RegExp): string {
  const [found] = text.match(pattern) ?? [];
  if (found === undefined) {
    throw new Error(`joinScripts.ts finds nothing like ${pattern} in what the bundler wrote`);
  }
  return found;
}

/** Like `replace`, but throws if the pattern isn't found. */
function rewrite(
  text: string,
  pattern: RegExp,
  by: (found: string, part: string) => string,
): string {
  find(text, pattern);
  return text.replace(pattern, by);
}

/**
 * Short hashes, because the first scripts contain hundreds of them and random characters don't
 * compress.
 */
const hash = (text: string) => createHash('md5').update(text).digest('hex').slice(0, 12);

const readList = (list: string): string[] =>
  JSON.parse(list).map((address: string) => address.slice(PLACE.length));

/** Maps the script of each screen to the names of the shared scripts that are loaded with it. */
function findScreens(texts: ReadonlyMap<string, string>): Map<string, string[]> {
  const screens = new Map<string, string[]>();
  for (const text of texts.values()) {
    for (const [list] of text.matchAll(LIST)) {
      const [screen = '', ...shared] = readList(list);
      screens.set(screen, [...new Set([...(screens.get(screen) ?? []), ...shared])]);
    }
  }
  return screens;
}

const getPart = (main: string, part: string) => main.replace('index', `index${part}`);

/** The bundler escapes each Arabic letter with six characters. */
const ARABIC = /\\(?:u(06[0-9a-f]{2})|.)/g;
const writeArabic = (text: string) =>
  text.replace(ARABIC, (found, code) => (code ? String.fromCharCode(parseInt(code, 16)) : found));

/**
 * Splits the first script into parts of similar length, between module definitions, each of which
 * starts a line. Modules with Arabic text go last: a single Arabic letter doubles the memory that a
 * browser needs for the whole script.
 */
function split(main: string, count: number): string[] {
  const pieces: string[] = Array.from({ length: count }, () => '');
  let length = 0;
  find(main, /^__d\(/m);
  const modules = main.split(/^(?=__d\()/m).map(writeArabic);
  const isArabic = (module: string) => /[\u0600-\u06ff]/.test(module);
  const sorted = [...modules.filter((module) => !isArabic(module)), ...modules.filter(isArabic)];
  const text = sorted.join('');
  for (const module of sorted) {
    // The part that contains the middle of the module.
    const place = Math.floor(((length + module.length / 2) / text.length) * count);
    pieces[place] += module;
    length += module.length;
  }
  return pieces;
}

/** Writes the new names of the scripts into the page, and the list of those to load at once. */
function updatePage(file: string, rename: (name: string) => string, first: object): void {
  const tag = /<script src="[^"]+(index-[^"]+)" defer><\/script>/;
  const parted = rewrite(readFileSync(file, 'utf8'), tag, (whole, main) =>
    [...PARTS, 'Run'].map((part) => whole.replace(main, getPart(main, part))).join('\n  '),
  );
  const renamed = rewrite(parted, /[^/"]+\.js(?=" defer)/g, rename);
  const list = `const scripts = ${JSON.stringify(first)}`;
  writeFileSync(
    file,
    rewrite(renamed, /const scripts = \{\}/, () => list),
  );
}

/**
 * Reduces the number of scripts that a screen loads. The bundler writes a separate script for each
 * set of modules that the same screens share: twenty and more per screen, most of them a few lines
 * long. Here, small scripts that many screens need are joined into two common ones, and home needs
 * only one of these. All other small scripts are copied into the script of each screen that needs
 * them; a module that is defined twice runs only once. Screens for signed-out people don't load the
 * common scripts.
 *
 * The hint in the first line makes the browser compile the whole script on a background thread
 * while it loads. Both changes together show the first screen a third earlier. Scripts of later
 * screens don't get the hint: little of their code runs when they open, and compiled code stays in
 * memory.
 *
 * The modules are run by a separate script. While developer tools or a test are connected, the
 * browser parses the running script again for each error that is created, and React creates some at
 * its start.
 */
export function joinScripts(out: string): void {
  const folder = join(out, PLACE);
  const names = readdirSync(folder).filter((name) => name.endsWith('.js'));
  const texts = new Map(names.map((name) => [name, readFileSync(join(folder, name), 'utf8')]));
  const screens = findScreens(texts);
  for (const screen of screens.keys()) find(texts.get(screen) ?? '', DONE);

  const isSmall = (name: string) =>
    name.startsWith('__shared-') && (texts.get(name)?.length ?? 0) < SMALL;
  const countUsers = (name: string) =>
    [...screens.values()].filter((shared) => shared.includes(name)).length;
  const findScreen = (screen: string) => {
    // Some screens of the first generation have the same name. The route table lists the second
    // generation's after them.
    const name = [...screens.keys()].findLast((own) => own.startsWith(`${screen}-`));
    if (!name) throw new Error(`No script holds ${screen}`);
    return name;
  };
  // The gallery has none of these screens.
  const starts = Object.entries(process.env.GALLERY ? {} : FIRST_SCREENS).map(
    ([start, opened]) => [start, opened.map(findScreen)] as const,
  );
  const openedAtHome = starts.flatMap(([start, opened]) => (start === 'home' ? opened : []));
  const openedSignedOut = starts.flatMap(([start, opened]) => (start === 'home' ? [] : opened));
  const neededAtHome = new Set(openedAtHome.flatMap((screen) => screens.get(screen) ?? []));

  const popular = names.filter(
    (name) => isSmall(name) && countUsers(name) >= screens.size * POPULAR,
  );

  // Browsers cache scripts by name for good, so any change renames all of them. The old hash is
  // part of the new one, because two modules may have the same file name.
  const version = hash(names.join());
  const rename = (name: string) =>
    rewrite(name, /(?:-[0-9a-f]{16})?-[0-9a-f]{32}(?=\.js$)/, (own) => `-${hash(version + own)}`);
  const commons = [
    { name: `__common-${version}.js`, parts: popular.filter((name) => neededAtHome.has(name)) },
    { name: `__later-${version}.js`, parts: popular.filter((name) => !neededAtHome.has(name)) },
  ];
  const getCommons = (screen: string, shared: readonly string[]) =>
    openedSignedOut.includes(screen)
      ? []
      : commons.filter(({ parts }) => parts.some((part) => shared.includes(part)));

  /** The addresses of all scripts that a screen needs after joining. */
  const getAddresses = (screen: string, shared: readonly string[]) =>
    [
      rename(screen),
      ...getCommons(screen, shared).map(({ name }) => name),
      ...shared.filter((name) => !isSmall(name)).map(rename),
    ].map((name) => PLACE + name);
  const shorten = (list: string) => {
    const [screen = '', ...shared] = readList(list);
    return JSON.stringify(getAddresses(screen, shared));
  };
  const bundle = (parts: Iterable<string>) => {
    const text = Array.from(parts, (part) => texts.get(part)).join('\n');
    const done = text.match(DONE)?.at(-1) ?? '';
    return text.replace(RUN, '').replace(DONE, '').replace(LIST, shorten) + done;
  };
  const getScripts = (screen: string) => getAddresses(screen, screens.get(screen) ?? []);
  const first = starts.map(
    ([start, opened]) => [start, [...new Set(opened.flatMap(getScripts))]] as const,
  );
  const early = new Set(first.flatMap(([, addresses]) => addresses));

  const write = (name: string, text: string) => {
    const isShared = name.startsWith('__shared-') && text.length < LIBRARY;
    const isCompiled = name.startsWith('index') || isShared || early.has(PLACE + name);
    writeFileSync(join(folder, name), isCompiled ? `${HINT}\n${text}` : text);
  };

  const main = names.find((name) => name.startsWith('index-')) ?? '';
  const run = find(texts.get(main) ?? '', RUN);
  for (const name of names) rmSync(join(folder, name));
  for (const { name, parts } of commons) write(name, bundle(parts));
  for (const name of names) {
    // Small shared scripts are part of others now. Those that are also loaded by themselves keep a
    // script of their own.
    if ((isSmall(name) && !screens.has(name)) || name === main) continue;
    const shared = screens.get(name) ?? [];
    const others = new Set(getCommons(name, shared).flatMap(({ parts }) => parts));
    const own = shared.filter((part) => isSmall(part) && !others.has(part));
    write(rename(name), bundle([...own, name]));
  }
  const pieces = split(bundle([main]), PARTS.length);
  for (const [index, part] of PARTS.entries())
    write(rename(getPart(main, part)), pieces[index] ?? '');
  write(rename(getPart(main, 'Run')), run);
  updatePage(join(out, 'index.html'), rename, Object.fromEntries(first));
}
