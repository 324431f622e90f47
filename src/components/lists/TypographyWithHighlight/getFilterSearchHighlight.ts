/*
 * Turns a search in one text into the position and length to mark, leaving the caller to add the
 * label.
 */
import { findText } from '@/utils/findText';
import type { HighlightedText } from './TypographyWithHighlight';

/** Finds the part of `text` that matches the search. */
export function getFilterSearchHighlight(
  query: string,
  text: string | null | undefined,
): Omit<HighlightedText, 'label'> {
  // Nothing is searched for here, hence null; a search without a match gives -1 below.
  if (!query.trim() || !text) return { highlightFromIndex: null, highlightLength: 0 };
  const { from, length } = findText(query, text) ?? { from: -1, length: 0 };
  return { highlightFromIndex: from, highlightLength: length };
}
