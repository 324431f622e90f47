type AnswerBody = {
  value: unknown;
  /** The body is empty, "OK" or null. Many services confirm a write like this. */
  isEmpty: boolean;
  /** The body isn't JSON, so it probably comes from a proxy or a network's login page. */
  isForeign: boolean;
};

/** Finds possible null entries of lists. It may also match inside a text. */
const HAS_EMPTY_ENTRIES = /[[,]\s*null\b/;

/** Removes null entries from lists, because no screen could show them. */
const dropEmptyEntries = (_name: string, value: unknown) =>
  Array.isArray(value) ? value.filter((entry) => entry !== null) : value;

export function readBody(text: string): AnswerBody {
  if (/^\s*("?OK"?\s*)?$/i.test(text)) {
    return { value: undefined, isEmpty: true, isForeign: false };
  }
  try {
    const value = JSON.parse(text, HAS_EMPTY_ENTRIES.test(text) ? dropEmptyEntries : undefined);
    return { value, isEmpty: value === null, isForeign: false };
  } catch {
    return { value: text, isEmpty: false, isForeign: true };
  }
}
