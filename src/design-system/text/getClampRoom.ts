import type { TextStyle } from 'react-native';
import { textAlign } from '@/platform/direction/textAlign';

/** Slightly wider than an ellipsis. */
const DOTS = 16;

/**
 * Padding for a text with `numberOfLines`, which is clipped at the edges of its box. In the line
 * height of English text, an Arabic name would lose the dots below its last letter. In end-aligned
 * text of several lines, a browser writes the ellipsis beyond the edge. Negative margins keep the
 * padding from changing the layout.
 */
export function getClampRoom(
  { fontSize = 14, textAlign: alignment }: TextStyle,
  numberOfLines?: number,
): TextStyle | null {
  if (!numberOfLines) return null;
  const room = Math.ceil(fontSize / 6);
  const hasDotsBeside = numberOfLines > 1 && alignment === textAlign.end;
  return {
    paddingBottom: room,
    marginBottom: -room,
    // `content-box`, because `maxWidth: 100%` would otherwise include the padding.
    ...(hasDotsBeside && { paddingEnd: DOTS, marginEnd: -DOTS, boxSizing: 'content-box' }),
  };
}
