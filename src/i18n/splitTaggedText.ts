type TaggedPart = { text: string; tag?: string };

/** Cuts a text such as "If this goes on, <span>contact support</span>." at the pairs of known tags. */
export function splitTaggedText(text: string, tags: readonly string[]): TaggedPart[] {
  const parts: TaggedPart[] = [];
  let end = 0;
  for (const match of text.matchAll(/<(\w+)>([\s\S]*?)<\/\1>/g)) {
    const [pair, tag, inner] = match;
    if (!tag || inner === undefined || !tags.includes(tag)) continue;
    if (match.index > end) parts.push({ text: text.slice(end, match.index) });
    parts.push({ text: inner, tag });
    end = match.index + pair.length;
  }
  if (end < text.length) parts.push({ text: text.slice(end) });
  return parts;
}
