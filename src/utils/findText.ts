/** Arabic writers use either letter. */
const SAME: Partial<Record<string, string>> = { أ: 'ا', إ: 'ا', آ: 'ا', ى: 'ي', ة: 'ه' };

/** Signs of vowels, the line that stretches a word, and marks of direction, which nobody types. */
const LEFT_OUT =
  /[\u0610-\u061a\u061c\u0640\u064b-\u065f\u0670\u200e\u200f\u202a-\u202e\u2066-\u2069]/;

/** The letters that count, each with its place in the text. */
function fold(text: string): { letters: string; places: number[] } {
  const places: number[] = [];
  let letters = '';
  for (let place = 0; place < text.length; place += 1) {
    const sign = text.charAt(place);
    if (LEFT_OUT.test(sign)) continue;
    // Some have a small form of two.
    for (const letter of (SAME[sign] ?? sign).toLowerCase()) {
      letters += letter;
      places.push(place);
    }
  }
  return { letters, places };
}

type Place = { from: number; length: number };

/**
 * Where a text first holds what is searched for, in capitals or not, and whatever Arabic writers leave
 * out: "اجازة" finds "إجازة". Nothing is found everywhere.
 */
export function findText(query: string, text: string | null | undefined): Place | undefined {
  const sought = fold(query.trim()).letters;
  if (!sought) return { from: 0, length: 0 };
  const { letters, places } = fold(text ?? '');
  const start = letters.indexOf(sought);
  const from = places[start];
  if (from === undefined) return undefined;
  // What is left out after the last letter belongs to it.
  const end = places[start + sought.length] ?? text?.length ?? 0;
  return { from, length: end - from };
}

/** Whether one of the texts holds what is searched for. */
export const matchesFilterQuery = (
  query: string,
  ...texts: (string | null | undefined)[]
): boolean => !query.trim() || texts.some((text) => findText(query, text) !== undefined);
