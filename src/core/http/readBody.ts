type AnswerBody = {
  value: unknown;
  /** Nothing that anybody could read: many services confirm a write so. */
  isEmpty: boolean;
  /** Most likely not the service's words but those of something on the way, such as a hotel's network. */
  isForeign: boolean;
};

/** In JSON a value after a bracket or a comma is an entry of a list, or part of a text. */
const HAS_EMPTY_ENTRIES = /[[,]\s*null\b/;

/** An empty entry of a list stands for nothing that anybody could show. */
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
