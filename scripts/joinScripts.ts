import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const PLACE = '/_expo/static/js/web/';
/** A list of the scripts that an `import()` fetches, the imported module's own first. */
const LIST = /\["\/_expo\/static\/js\/web\/[^\]]*"\]/g;
/** Larger ones are worth a request of their own, so that no byte comes twice. */
const SMALL = 20_000;
/** What this share of all screens needs is fetched by every visit. */
const POPULAR = 1 / 3;
/** Larger ones are libraries, of which every screen uses little. */
const LIBRARY = 400_000;
/** What a start opens on and what is likely to be pressed there: `public/index.html` asks for it beside the first script. */
const FIRST_SCREENS = {
  home: ['AppStack', 'HomeScreenV3', 'prefetchRequests'],
  signIn: ['SignInScreen'],
  company: ['LoginContainer'],
};
const HINT = '//# allFunctionsCalledOnLoad';
/** The first script comes in several, which the browser compiles at the same time, and one that runs them. */
const PARTS = ['1', '2', '3', '4'];
/** The end of the first script, which runs what the rest of it defines. */
const RUN = /(?:\n__r\(\d+\);)+\s*$/;

/** The line with which a script tells the page's loader that all its modules are there. */
const DONE = /^\(function\(\)\{.*"__expo_chunk_completion__".*$\n?/gm;

/** The bundler's next version may write something else: better no client than half of one. */
function find(text: string, pattern: RegExp): string {
  const [found] = text.match(pattern) ?? [];
  if (found === undefined) {
    throw new Error(`joinScripts.ts finds nothing like ${pattern} in what the bundler wrote`);
  }
  return found;
}

/** `replace` that has to find something. */
function rewrite(
  text: string,
  pattern: RegExp,
  by: (found: string, part: string) => string,
): string {
  find(text, pattern);
  return text.replace(pattern, by);
}

/** Hundreds of names stand in the first scripts, and what is random can't be packed. */
const hash = (text: string) => createHash('md5').update(text).digest('hex').slice(0, 12);

const readList = (list: string): string[] =>
  JSON.parse(list).map((address: string) => address.slice(PLACE.length));

/** Each screen's own script with the names of all that it is fetched with. */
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

/** The bundler writes each Arabic letter in six characters. */
const ARABIC = /\\(?:u(06[0-9a-f]{2})|.)/g;
const writeArabic = (text: string) =>
  text.replace(ARABIC, (found, code) => (code ? String.fromCharCode(parseInt(code, 16)) : found));

/**
 * Pieces of about the same length, each with whole modules: a definition begins its line. Those with
 * Arabic come last: one such letter doubles the room that a browser takes for a whole script.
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
    // The piece in which the module's middle lies.
    const place = Math.floor(((length + module.length / 2) / text.length) * count);
    pieces[place] += module;
    length += module.length;
  }
  return pieces;
}

/** The page's own script gets its new name, and the list of what to ask for beside it. */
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
 * The bundler gives each set of modules that the same screens share a script of its own: twenty and
 * more for one screen, most of them a few lines long. Here the popular ones become two scripts, of
 * which home needs one, and the other small ones go along with each screen that needs them; a module
 * that comes twice is taken once. A signed-out person waits for nothing that only other screens need.
 *
 * The hint in the first line has the browser compile a whole script while it arrives, beside the
 * page's own thread. Together they bring the first screen a third earlier. What only one later screen
 * needs does without: little of that runs when it opens, and what is compiled stays in memory.
 *
 * The modules are run from a script of their own. While a tool listens to the page, each error that is
 * made has the browser read all scripts again that are just running, and React makes some at its start.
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
    // Some screens of the first generation share their name; the routes name today's after them.
    const name = [...screens.keys()].findLast((own) => own.startsWith(`${screen}-`));
    if (!name) throw new Error(`No script holds ${screen}`);
    return name;
  };
  // The gallery has none of them.
  const starts = Object.entries(process.env.GALLERY ? {} : FIRST_SCREENS).map(
    ([start, opened]) => [start, opened.map(findScreen)] as const,
  );
  const openedAtHome = starts.flatMap(([start, opened]) => (start === 'home' ? opened : []));
  const openedSignedOut = starts.flatMap(([start, opened]) => (start === 'home' ? [] : opened));
  const neededAtHome = new Set(openedAtHome.flatMap((screen) => screens.get(screen) ?? []));

  const popular = names.filter(
    (name) => isSmall(name) && countUsers(name) >= screens.size * POPULAR,
  );

  // The names stand for the contents, which browsers keep for good: any change renames them all.
  // Two modules of the same file name stay apart.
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

  /** What is left to fetch for a screen. */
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
    // What is opened by itself and needed by others too has its own script as well.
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
