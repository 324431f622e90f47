/*
 * Checks the translation dictionaries against rules that the types can't express. The first test
 * reads the dictionary folder itself and compares each file with what findTexts returns, while the
 * other two go through the entries of SUBJECTS. Together they keep keys unique across subjects,
 * placeholders equal in both languages, and Arabic plural forms complete. The last two tests
 * collect the offending entries or keys and compare that list with the expected one, so a failure
 * shows which texts are at fault.
 */
import { readdirSync } from 'node:fs';
import { expect, test } from 'vitest';
import type { Dictionary } from './Dictionary';
import { findTexts, SUBJECTS } from './dictionaries';

/**
 * Flattens the subjects into pairs of key and texts. A key that two subjects share would be in
 * this list twice, as nothing is merged here.
 */
const entries = SUBJECTS.flatMap((subject): [string, Dictionary[string]][] =>
  Object.entries(subject),
);

// Relies on findTexts returning the first subject's entry for a key. If a second subject has the
// same key, its own entry is a different object, so the comparison fails for that file.
test('no key is in the dictionaries of two subjects', async () => {
  // The slash at the end has to stay, because the file name is appended directly to this path in
  // the import below.
  const folder = new URL('./dictionaries/', import.meta.url).pathname;
  // Reading the folder instead of SUBJECTS means that a file whose subject isn't listed there
  // fails as well: findTexts can't return its entries.
  for (const file of readdirSync(folder)) {
    const subjects: Record<string, Dictionary> = await import(folder + file);
    // Takes the entries of whatever the module exports, so the test needn't know the name of the
    // export. Anything else exported from a dictionary file would be treated as a dictionary too.
    for (const [key, texts] of Object.values(subjects).flatMap(Object.entries)) {
      // `toBe` compares identity, so two subjects with equal wording under one key still fail.
      // This also needs findTexts to return the stored object and not a copy.
      expect(findTexts(key), `${key} in ${file}`).toBe(texts);
    }
  }
});

// The rule is stricter in one direction: Arabic may not use a name that English lacks, while
// English may have a count or an ordinal that Arabic leaves out.
test('both languages of a text have the same placeholders', () => {
  // Returns the names without braces: "{{used}} of {{limit}} used" gives "used" and "limit".
  // `matchAll` throws if the pattern lacks its `g` flag.
  const names = (text: string) => Array.from(text.matchAll(/{{(\w+)}}/g), (match) => match[1]);
  // Arabic often writes one and two as words, and has no "1st".
  const optional = ['count', 'ordinal'];
  // Keeps the entries that break the rule, so an empty result means success.
  const faults = entries.filter(([, { en, ar }]) => {
    // With only one language there is nothing to compare. Plural forms that exist just in Arabic,
    // such as those ending in "_two", are skipped here.
    if (!en || !ar) return false;
    // A placeholder whose name ends in "_AR" counts as the plain name, so "{{name_AR}}" in Arabic
    // matches "{{name}}" in English.
    const [english, arabic] = [names(en), names(ar.replaceAll('_AR}}', '}}'))];
    // Order and repetition don't matter, only which names occur, and upper and lower case are
    // different. For the work anniversary, English has count, ordinal and employee_name and Arabic
    // has count and employee_name, which passes because only ordinal is absent.
    return (
      arabic.some((name) => !english.includes(name)) ||
      english.some((name) => !arabic.includes(name) && !optional.includes(name ?? ''))
    );
  });
  // Comparing the list itself, not its length, puts the keys and texts at fault in the failure
  // message.
  expect(faults).toEqual([]);
});

// A key ending in "_few" with an Arabic text marks a counted text, since English has no such form.
// Its base is then looked up with each of the six endings, and one without Arabic is enough to
// report it. A counted text that lacks the Arabic "_few" form itself isn't noticed by this test.
test('a counted text has every Arabic form', () => {
  // These are the plural categories of Arabic in the Unicode rules: 0, 1 and 2 have their own, 3
  // is few, 11 is many and 100 is other.
  const forms = ['zero', 'one', 'two', 'few', 'many', 'other'];
  // Cutting "_few" off "days_ago_few" gives "days_ago", which is then tried as "days_ago_zero",
  // "days_ago_one" and so on.
  const incomplete = entries
    .filter(([key, { ar }]) => key.endsWith('_few') && ar !== undefined)
    .map(([key]) => key.slice(0, -'_few'.length))
    .filter((base) => forms.some((form) => findTexts(`${base}_${form}`)?.ar === undefined));
  // Its Arabic forms for 0 and 100 are missing, so these counts are shown in English.
  expect(incomplete).toEqual(['communication.user_policy_only_supports_count_dependents']);
});
