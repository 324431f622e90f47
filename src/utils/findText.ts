/** Arabic letters that are often written in place of each other. */
const SAME: Partial<Record<string, string>> = { أ: 'ا', إ: 'ا', آ: 'ا', ى: 'ي', ة: 'ه' };

/** Vowel signs, the character that stretches a word, and direction marks: a search ignores them. */
const LEFT_OUT =
  /[\u0610-\u061a\u061c\u0640\u064b-\u065f\u0670\u200e\u200f\u202a-\u202e\u2066-\u2069]/;

/** The letters to compare, each with its index in the text. */
function fold(text: string): { letters: string; places: number[] } {
  const places: number[] = [];
  let letters = '';
  for (let place = 0; place < text.length; place += 1) {
    const sign = text.charAt(place);
    if (LEFT_OUT.test(sign)) continue;
    // The lower-case form of some characters has two.
    for (const letter of (SAME[sign] ?? sign).toLowerCase()) {
      letters += letter;
      places.push(place);
    }
  }
  return { letters, places };
}

type Place = { from: number; length: number };

/**
 * The first match of a query in a text, regardless of case and of Arabic spelling variants: "اجازة"
 * finds "إجازة". An empty query matches every text.
 */
export function findText(query: string, text: string | null | undefined): Place | undefined {
  const sought = fold(query.trim()).letters;
  if (!sought) return { from: 0, length: 0 };
  const { letters, places } = fold(text ?? '');
  const start = letters.indexOf(sought);
  const from = places[start];
  if (from === undefined) return undefined;
  // Ignored characters after the last letter are part of the match.
  const end = places[start + sought.length] ?? text?.length ?? 0;
  return { from, length: end - from };
}

/** Whether one of the texts matches the query. */
export const matchesFilterQuery = (
  query: string,
  ...texts: (string | null | undefined)[]
): boolean => !query.trim() || texts.some((text) => findText(query, text) !== undefined);
