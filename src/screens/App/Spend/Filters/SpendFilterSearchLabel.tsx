/*
 * Combines a text with the highlight computed for the current search and passes both to the
 * highlighting typography.
 */
import { getFilterSearchHighlight } from '@/components/lists/TypographyWithHighlight/getFilterSearchHighlight';
import { TypographyWithHighlight } from '@/components/lists/TypographyWithHighlight/TypographyWithHighlight';
import type { TypographyProps } from '@/design-system/Typography/Typography';

/**
 * Passing null for `variant` or `appearance` differs from leaving it out: the defaults below
 * replace only undefined, so null reaches the typography.
 */
type Props = Pick<TypographyProps, 'variant' | 'appearance'> & { text: string; search: string };

/** A text in which the search text is highlighted. */
export const SpendFilterSearchLabel = ({
  text,
  search,
  variant = 'labelMedium',
  appearance = 'secondary',
}: Props) => (
  <TypographyWithHighlight
    variant={variant}
    appearance={appearance}
    item={{ label: text, ...getFilterSearchHighlight(search, text) }}
  />
);
