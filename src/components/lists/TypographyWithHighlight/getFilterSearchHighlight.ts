import type { HighlightedText } from './TypographyWithHighlight';

/** Where a text holds what is searched for, in any letter case. */
export function getFilterSearchHighlight(
  query: string,
  text: string | null | undefined,
): Omit<HighlightedText, 'label'> {
  const wanted = query.trim().toLowerCase();
  if (!wanted || !text) return { highlightFromIndex: null, highlightLength: 0 };
  return {
    highlightFromIndex: text.toLowerCase().indexOf(wanted),
    highlightLength: wanted.length,
  };
}
