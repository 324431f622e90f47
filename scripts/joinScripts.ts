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
/** Beyond this, too little of a script runs at once to have all of it compiled. */
const COMPILED_AT_ONCE = 400_000;
/** What a start opens on, which `public/index.html` asks for while the first script is on its way. */
const FIRST_SCREENS = {
  home: ['AppStack', 'HomeScreenV3'],
  signIn: ['SignInScreen'],
  company: ['LoginContainer'],
};
const HINT = '//# allFunctionsCalledOnLoad';

/**
 * The bundler gives each set of modules that the same screens share a script of its own: twenty and
 * more for one screen, most of them a few lines long. Here the popular ones become one script, and
 * the other small ones go along with each screen that needs them; a module that comes twice is
 * taken once.
 *
 * The hint in the first line has the browser compile a script while it arrives, beside the page's
 * own thread. Together they bring the first screen a third earlier.
 */
export function joinScripts(out: string): void {
  const folder = join(out, PLACE);
  const names = readdirSync(folder).filter((name) => name.endsWith('.js'));
  const texts = new Map(names.map((name) => [name, readFileSync(join(folder, name), 'utf8')]));
  const read = (list: string): string[] =>
    JSON.parse(list).map((address: string) => address.slice(PLACE.length));

  const lists = new Map<string, string[]>();
  for (const text of texts.values()) {
    for (const [list] of text.matchAll(LIST)) {
      const [screen = '', ...shared] = read(list);
      lists.set(screen, [...new Set([...(lists.get(screen) ?? []), ...shared])]);
    }
  }
  const isSmall = (name: string) =>
    name.startsWith('__shared-') && !lists.has(name) && (texts.get(name)?.length ?? 0) < SMALL;
  const countUsers = (name: string) =>
    [...lists.values()].filter((shared) => shared.includes(name)).length;
  const popular = new Set(
    names.filter((name) => isSmall(name) && countUsers(name) >= lists.size * POPULAR),
  );
  const joinTexts = (parts: Iterable<string>) =>
    Array.from(parts, (name) => texts.get(name)).join('\n');

  // The names stand for the contents, which browsers keep for good: any change renames them all.
  // Two modules of the same file name stay apart.
  const hash = (text: string) => createHash('md5').update(text).digest('hex');
  const version = hash(names.join());
  const rename = (name: string) =>
    name.replace(/[0-9a-f]{32}(?=\.js$)/, (own) => hash(version + own));
  const common = `__common-${version}.js`;
  const shorten = (list: string) => {
    const [screen = '', ...shared] = read(list);
    const scripts = [
      rename(screen),
      ...(shared.some((name) => popular.has(name)) ? [common] : []),
      ...shared.filter((name) => !isSmall(name)).map(rename),
    ];
    return JSON.stringify(scripts.map((name) => PLACE + name));
  };
  const write = (name: string, text: string) => {
    const content = text.replace(LIST, shorten);
    const isHinted = content.length < COMPILED_AT_ONCE || name.startsWith('index-');
    writeFileSync(join(folder, name), isHinted ? `${HINT}\n${content}` : content);
  };

  for (const name of names) rmSync(join(folder, name));
  write(common, joinTexts(popular));
  for (const name of names) {
    if (isSmall(name)) continue;
    const own = lists.get(name)?.filter((shared) => isSmall(shared) && !popular.has(shared));
    write(rename(name), joinTexts([...(own ?? []), name]));
  }
  // Some screens of the older look share their name; the routes name today's after them.
  const getScripts = (screen: string) => {
    const name = [...lists.keys()].findLast((own) => own.startsWith(`${screen}-`));
    if (!name) throw new Error(`No script holds ${screen}`);
    return JSON.parse(
      shorten(JSON.stringify([name, ...(lists.get(name) ?? [])].map((own) => PLACE + own))),
    );
  };
  const first = Object.entries(FIRST_SCREENS).map(([start, screens]) => [
    start,
    [...new Set(screens.flatMap(getScripts))],
  ]);
  const page = join(out, 'index.html');
  writeFileSync(
    page,
    readFileSync(page, 'utf8')
      .replace(/[^/"]+\.js(?=" defer)/g, rename)
      .replace(
        'const scripts = {}',
        `const scripts = ${JSON.stringify(Object.fromEntries(first))}`,
      ),
  );
}
