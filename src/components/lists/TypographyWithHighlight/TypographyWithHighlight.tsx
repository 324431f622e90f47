/*
 * Draws a label with one stretch of it marked, by nesting a second `Typography` inside the first.
 * It does no searching itself: `item` already says where the match lies.
 */
import { Typography, type TypographyProps } from '@/design-system/Typography/Typography';
import { highlightedTextSharedStyles } from './highlightedTextSharedStyles';

export type HighlightedText = {
  label: string;
  /** Null when nothing is searched for, -1 when nothing matches. */
  highlightFromIndex: number | null;
  /**
   * Counted from `highlightFromIndex`, in the string units that `slice` uses.
   */
  highlightLength: number;
};

type Props = Omit<TypographyProps, 'children'> & { item: HighlightedText };

export function TypographyWithHighlight({ item, ...others }: Props) {
  const { label, highlightFromIndex, highlightLength } = item;
  // Nothing to mark. The check for negatives matters because `slice` would count -1 from the end
  // of the label.
  if (highlightFromIndex === null || highlightFromIndex < 0 || highlightLength === 0) {
    return <Typography {...others}>{label}</Typography>;
  }
  // For "Maria Lopez" with index 6 and length 3, `end` is 9 and the pieces are "Maria ", "Lop" and
  // "ez".
  const end = highlightFromIndex + highlightLength;
  return (
    <Typography {...others}>
      {label.slice(0, highlightFromIndex)}
      <Typography
        variant={null}
        appearance={null}
        style={highlightedTextSharedStyles.highlightedText}
      >
        {label.slice(highlightFromIndex, end)}
      </Typography>
      {label.slice(end)}
    </Typography>
  );
}
