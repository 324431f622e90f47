/*
 * Finds the first place where a label contains the search, ignoring case, and returns it in the
 * form that `TypographyWithHighlight` draws.
 */
import type { HighlightedText } from './TypographyWithHighlight';

/** Where a label holds what is searched for. */
export function getHighlight(label: string, search: string): HighlightedText {
  // Trimmed first, because the length of the mark comes from it: " LO " in "Hello" gives index 3
  // and length 2.
  const wanted = search.trim().toLowerCase();
  if (!wanted) return { label, highlightFromIndex: null, highlightLength: 0 };
  const highlightFromIndex = label.toLowerCase().indexOf(wanted);
  return { label, highlightFromIndex, highlightLength: wanted.length };
}
