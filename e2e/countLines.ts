import type { Locator } from '@playwright/test';

/** The number of lines on which a part of a text stands. */
export const countLines = (text: Locator, part: string) =>
  text.evaluate(({ firstChild: content }, words) => {
    const start = content?.textContent?.replaceAll('\u00a0', ' ').indexOf(words) ?? -1;
    const range = document.createRange();
    range.setStart(content as Node, start);
    range.setEnd(content as Node, start + words.length);
    return new Set([...range.getClientRects()].map(({ top }) => Math.round(top))).size;
  }, part);
