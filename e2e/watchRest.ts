import type { Page } from '@playwright/test';

const PRESSABLE =
  'button, a[href], input, textarea, [role=button], [role=tab], [role=radio], [role=checkbox], [role=switch], [role=menuitem]';

/** As long as people need to see something before they aim at it. */
const GLANCE = 100;

type Shift = PerformanceEntry & { hadRecentInput: boolean; sources: { node: Node | null }[] };

/**
 * Answers a function that names what could be pressed and was moved since the last call, though
 * nobody had pressed or typed anything: by an answer that came, as a rule. Scrolling and the
 * movements of whole screens and sheets are no such shifts.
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
