/*
 * Opens the team's requests on the given page, scrolls them with the mouse wheel and returns the
 * longest blocking task in milliseconds with the number of Approve buttons then mounted.
 */
import type { Page } from '@playwright/test';

declare global {
  interface Window {
    longTasks: number[];
  }
}

const STEPS = 300;

/** Scrolls quickly through a manager's long list of requests, over several pages. */
export async function measureLongList(page: Page): Promise<{ longestTask: number; rows: number }> {
  await page.getByRole('button', { name: 'Requests', exact: true }).click();
  await page.getByRole('tab', { name: 'Team Requests' }).click();
  const approvals = page.getByRole('button', { name: 'Approve', exact: true });
  await approvals.first().waitFor();
  await page.waitForTimeout(1000);
  // Observing starts after the list has settled, so that loading it doesn't count as scrolling.
  await page.evaluate(() => {
    window.longTasks = [];
    new PerformanceObserver((list) =>
      window.longTasks.push(...list.getEntries().map(({ duration }) => duration)),
    ).observe({ type: 'longtask' });
  });
  // Wheel events go to whatever is under the pointer.
  await page.mouse.move(180, 500);
  for (let step = 0; step < STEPS; step += 1) {
    await page.mouse.wheel(0, 100);
    await page.waitForTimeout(12);
  }
  // Empty if no task was long; the 0 below then prevents -Infinity.
  const tasks = await page.evaluate(() => window.longTasks);
  // The browser reports only tasks of at least 50 ms.
  return { longestTask: Math.max(0, ...tasks), rows: await approvals.count() };
}
