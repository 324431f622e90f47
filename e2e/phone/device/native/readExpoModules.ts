import { globSync, readFileSync } from 'node:fs';

/** What a native module, or one of its views or classes, declares. */
export type Offer = {
  name?: string;
  /** Whether each function is asynchronous, by its name. */
  functions: Record<string, boolean>;
  values: string[];
  properties: string[];
  events: string[];
  parts: (Offer & { kind: 'View' | 'Class'; className?: string })[];
};

const SOURCES = 'node_modules/{expo,expo-*,@expo/*}/android/src/main/**/*.kt';

const findAll = (text: string, pattern: RegExp) =>
  Array.from(text.matchAll(pattern), (match) => match[1] ?? '');

/** Returns the text from `start` to the brace that closes the block. */
function takeBlock(text: string, start: number): string {
  // The depth starts at 1 because `start` lies just behind the opening brace. The closing brace is
  // part of the result: `a { b } } c` gives `a { b } }`. A block that is never closed runs to the
  // end of the text.
  let depth = 1;
  let end = start;
  for (; end < text.length && depth > 0; end++) {
    if (text[end] === '{') depth += 1;
    if (text[end] === '}') depth -= 1;
  }
  return text.slice(start, end);
}

function readDefinition(definition: string): Offer {
  const parts: Offer['parts'] = [];
  let own = definition;
  for (const match of definition.matchAll(/\b(View|Class)\s*(?:<[^>]*>)?\(([^)]*)\)\s*\{/g)) {
    const block = takeBlock(definition, match.index + match[0].length);
    // Without this cut, the functions of a view or class would also count as the module's own. The
    // loop searches `definition`, which stays whole, so the match positions remain valid while
    // `own` shrinks.
    own = own.replace(block, '');
    const [className] = /\w+/.exec(match[2] ?? '') ?? [];
    parts.push({ ...readDefinition(block), kind: match[1] as 'View' | 'Class', className });
  }
  // `AsyncFunction("load")` and `Function("load") Coroutine` both give `load: true`, and
  // `Function("size")` gives `size: false`.
  const functions = own.matchAll(
    /\b(?:Static)?(Async)?Function(?:WithoutArgs)?(?:<[^(]*>)?\(\s*"(\w+)"\s*\)?( Coroutine)?/g,
  );
  return {
    name: /\bName\(\s*"(\w+)"/.exec(own)?.[1],
    functions: Object.fromEntries(
      Array.from(functions, ([, async, name, coroutine]) => [name, !!(async || coroutine)]),
    ),
    values: [
      ...findAll(own, /\b(?:Constants?|Property)\(\s*"(\w+)"/g),
      ...(/\bConstants\b/.test(own) ? findAll(own, /"(\w+)"\s*to\b/g) : []),
    ],
    properties: findAll(own, /\bProp(?:<[^(]*>)?\(\s*"(\w+)"/g),
    events: findAll(own, /\bEvents\(([^)]*)\)/g).flatMap((list) => findAll(list, /"(\w+)"/g)),
    parts,
  };
}

/** Newer modules declare their functions and constants with annotations. */
function readAnnotated(text: string): Offer {
  const marked = '@JS\\b(?:\\([^)]*\\))?(?:\\s*@[\\w:]+(?:\\([^)]*\\))?)*\\s*(?:override\\s+)?';
  const functions = text.matchAll(new RegExp(`${marked}(suspend\\s+)?fun\\s+(\\w+)`, 'g'));
  return {
    name: /@ExpoModule\(\s*(?:name\s*=\s*)?"(\w+)"/.exec(text)?.[1],
    functions: Object.fromEntries(
      Array.from(functions, ([, suspend, name]) => [name, suspend !== undefined]),
    ),
    values: findAll(text, new RegExp(`${marked}va[lr]\\s+(\\w+)`, 'g')),
    properties: [],
    events: [],
    parts: [],
  };
}

function readFile(text: string): Offer | undefined {
  if (/@ExpoModule\(/.test(text)) return readAnnotated(text);
  const start = text.search(/\bModuleDefinition\b\s*\{/);
  if (start < 0) return undefined;
  const offer = readDefinition(takeBlock(text, text.indexOf('{', start) + 1));
  // Some modules name themselves through a constant: for `Name(TAG)` and `val TAG = "Camera"` the
  // result is `Camera`. A name written directly in the definition takes precedence.
  const constant = /\bName\(\s*(\w+)\s*\)/.exec(text)?.[1];
  const name = new RegExp(`\\b${constant}\\b[^=\n]*=\\s*"(\\w+)"`).exec(text)?.[1];
  return { ...offer, name: offer.name ?? name };
}

/**
 * Reads what Expo's packages declare on Android from their Kotlin source, so that no stand-in has
 * more functions.
 */
export function readExpoModules(): Record<string, Offer> {
  const offers = globSync(SOURCES).map((file) => readFile(readFileSync(file, 'utf8')));
  return Object.fromEntries(offers.flatMap((offer) => (offer?.name ? [[offer.name, offer]] : [])));
}
