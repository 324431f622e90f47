import type { Page } from '@playwright/test';

const PRESSABLE =
  'button, a[href], input, textarea, [role=button], [role=tab], [role=radio], [role=checkbox], [role=switch], [role=menuitem]';

/** Milliseconds for which something has to be visible before people can aim at it. */
const GLANCE = 100;

type Shift = PerformanceEntry & { hadRecentInput: boolean; sources: { node: Node | null }[] };

/**
 * Returns a function that names the pressable elements that were moved since its last call without
 * any input, usually by a response. Scrolling and transitions of whole screens and sheets don't
 * count.
 */
export async function watchRest(page: Page): Promise<() => Promise<string[]>> {
  await page.addInitScript(
    ([pressable, glance]) => {
      const moved = new Set<string>();
      Object.assign(window, { moved });
      let aims = new Map<Element, DOMRect>();

      const isOnTop = (element: Element, { x, y, width, height }: DOMRect) =>
        element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
      const look = () => {
        const all = [...document.querySelectorAll(pressable)];
        const places = all.map((one) => [one, one.getBoundingClientRect()] as const);
        aims = new Map(places.filter(([one, place]) => isOnTop(one, place)));
      };
      setInterval(look, glance);

      const nameOf = (element: Element) =>
        element.getAttribute('aria-label') || element.textContent || element.outerHTML;
      const check = ({ sources }: Shift) => {
        for (const [element, before] of aims) {
          if (!sources.some(({ node }) => node?.contains(element))) continue;
          const now = element.getBoundingClientRect();
          const [right, down] = [now.x - before.x, now.y - before.y].map(Math.round);
          if (now.height && (right || down)) {
            moved.add(`"${nameOf(element).slice(0, 60)}" by ${right}, ${down}`);
          }
        }
        look();
      };
      new PerformanceObserver((list) => {
        for (const shift of list.getEntries() as Shift[]) if (!shift.hadRecentInput) check(shift);
      }).observe({ type: 'layout-shift', buffered: true });
    },
    [PRESSABLE, GLANCE] as const,
  );
  return () =>
    page.evaluate(() => {
      const { moved } = window as unknown as { moved: Set<string> };
      const names = [...moved];
      moved.clear();
      return names;
    });
}
