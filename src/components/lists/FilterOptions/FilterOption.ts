import { getFilterSearchHighlight } from '../TypographyWithHighlight/getFilterSearchHighlight';
import type { HighlightedText } from '../TypographyWithHighlight/TypographyWithHighlight';

/** One row of a filter sheet. */
export type FilterOption = HighlightedText & {
  value: string;
  /** The form's field that a flag of this name, or the value itself, goes to. */
  fieldPath: string;
};

/** Nothing when the label doesn't hold what is searched for. */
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
