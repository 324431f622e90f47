/*
 * Compares where the browser draws two characters, because their order in the string doesn't tell
 * their order on screen in right-to-left text.
 */
import { expect, type Locator } from '@playwright/test';

/** Expects that the sign of a number, "-8 days", is drawn to the left of its digits. */
export async function expectSignFirst(target: Locator) {
  await expect(target).toBeVisible();
  const [sign, digit] = await target.evaluate((element) => {
    const texts = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const text = texts.currentNode;
      const [found = ''] = /[+-] ?\d/.exec(text.textContent ?? '') ?? [];
      if (!found) continue;
      const start = text.textContent?.indexOf(found) ?? 0;
      // Gives the places of the sign and the digit: 0 and 1 for "-8", 0 and 2 for "- 8".
      return [start, start + found.length - 1].map((place) => {
        const letter = document.createRange();
        letter.setStart(text, place);
        letter.setEnd(text, place + 1);
        return letter.getBoundingClientRect().x;
      });
    }
    // Without a signed number, sign is undefined and the comparison fails.
    return [];
  });
  expect(sign).toBeLessThan(digit ?? 0);
}
