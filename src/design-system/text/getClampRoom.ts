import type { TextStyle } from 'react-native';
import { textAlign } from '@/platform/direction/textAlign';

/** A little wider than the dots that say that a text goes on. */
const DOTS = 16;

/**
 * A text with a limit of lines is cut at the edge of its last one, and in the narrow lines of English
 * an Arabic name would lose the dots below its last letter. Where its lines end at the edge, a browser
 * writes the dots that say that it goes on beyond that. The room takes no place in the layout.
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
    // A text may be as wide as what is around it: without the room.
    ...(hasDotsBeside && { paddingEnd: DOTS, marginEnd: -DOTS, boxSizing: 'content-box' }),
  };
}
