/**
 * A text with a limit of lines is cut at the edge of its last one, and in the narrow lines of English
 * an Arabic name would lose the dots below its last letter. The room takes no place in the layout.
 */
export function getClampRoom(fontSize: number, numberOfLines?: number) {
  if (!numberOfLines) return null;
  const room = Math.ceil(fontSize / 6);
  return { paddingBottom: room, marginBottom: -room };
}
