import type { Page } from '@playwright/test';

const PRESSABLE =
  'button,a[href],input,textarea,[role=button],[role=tab],[role=radio],[role=checkbox],[role=switch],[role=menuitem],[role=link]';

type Shift = PerformanceEntry & {
  hadRecentInput: boolean;
  sources: { node: Node | null; previousRect: DOMRect; currentRect: DOMRect }[];
};

/**
 * Writes down what can be pressed and was moved by something other than the person: by an answer
 * that came, as a rule. Scrolling and movements of whole screens and sheets don't count.
 */
export async function watchRest(page: Page): Promise<() => Promise<string[]>> {
  await page.addInitScript((pressable) => {
    const moved: string[] = [];
    Object.assign(window, { moved });
    const isOnTop = (element: Element) => {
      const { x, y, width, height } = element.getBoundingClientRect();
      const top = document.elementFromPoint(x + width / 2, y + height / 2);
      return !!top && element.contains(top);
    };
    const nameOf = (element: Element) =>
      (element.getAttribute('aria-label') ?? element.textContent ?? '').slice(0, 40) ||
      element.outerHTML.slice(0, 60);
    const write = ({ sources }: Shift) => {
      for (const { node, previousRect, currentRect } of sources) {
        const element = node instanceof Element ? node : node?.parentElement;
        const distance = Math.round(currentRect.y - previousRect.y);
        if (!element?.isConnected || !previousRect.height || !currentRect.height) continue;
        // What moves within a button leaves it where it is.
        if (element.parentElement?.closest(pressable)) continue;
        const targets = [element, ...element.querySelectorAll(pressable)].filter((one) =>
          one.matches(pressable),
        );
        const target = targets.find(isOnTop);
        if (target)
          moved.push(
            `"${nameOf(target)}" by ${Math.round(currentRect.x - previousRect.x)}, ${distance}`,
          );
      }
    };
    new PerformanceObserver((list) => {
      for (const shift of list.getEntries() as Shift[]) if (!shift.hadRecentInput) write(shift);
    }).observe({ type: 'layout-shift', buffered: true });
  }, PRESSABLE);
  return () =>
    page.evaluate(() => {
      const { moved } = window as unknown as { moved: string[] };
      return [...new Set(moved.splice(0))];
    });
}
