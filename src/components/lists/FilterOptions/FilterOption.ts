import { getFilterSearchHighlight } from '../TypographyWithHighlight/getFilterSearchHighlight';
import type { HighlightedText } from '../TypographyWithHighlight/TypographyWithHighlight';

/** An option in a filter sheet. */
export type FilterOption = HighlightedText & {
  value: string;
  /**
   * The form field to set. For checkboxes it holds an object with one flag for each `value`, for
   * radio buttons the chosen `value` itself.
   */
  fieldPath: string;
};

/**
 * Returns the option with the match to highlight, or undefined when its label doesn't contain
 * `search`.
 */
export function matchOption(
  option: Pick<FilterOption, 'label' | 'value' | 'fieldPath'>,
  search: string,
): FilterOption | undefined {
  const highlight = getFilterSearchHighlight(search, option.label);
  return highlight.highlightFromIndex === -1 ? undefined : { ...option, ...highlight };
}

type Heading = { label: string };
export type FilterSheetItem = Heading | FilterOption;

export const isOption = (item: FilterSheetItem): item is FilterOption => 'value' in item;
