import type { Page } from '@playwright/test';
import { button, press } from './controls.ts';
import { touchScreen } from './touchScreen.ts';
import { expect, test } from './world.ts';

/** Swipes until the next tab's list is visible, and back again. */
async function turnBack(page: Page) {
  const lists = page.getByText('Expense reports', { exact: true });
  const count = await lists.count();
  const finger = await touchScreen(page, 500);
  await finger.start(300);
  await finger.moveTo(180);
  // The next list is already rendered.
  await expect(lists).toHaveCount(count + 1);
  await finger.moveTo(299);
  await finger.end();
}

test('after a swipe that was turned back, filters and forms belong to the visible list', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await page.goto(world.address);
  await press(page, 'Spend');
  await expect(button(page, 'Design conference, Dubai')).toBeVisible();
  await turnBack(page);
  await press(page, 'Filters');
  await expect(page.getByRole('dialog').getByRole('button', { name: 'Submitter' })).toBeVisible();
  await page.keyboard.press('Escape');
  // A touch would stop a sheet that is still sliding out, and open it again.
  await expect(page.getByRole('dialog')).toHaveCount(0);

  // An employee's own expense goes into their own reports, not into those of the team.
  const mine = page.getByRole('tab', { name: 'My expenses' });
  await mine.click();
  await expect(mine).toHaveAttribute('aria-selected', 'true');
  // A touch would stop a list that is still sliding in.
  const reports = button(page, 'Expense reports');
  await expect.poll(async () => (await reports.boundingBox())?.x).toBeLessThan(17);
  await turnBack(page);
  await page.getByRole('button', { name: 'Create new' }).click();
  await page.getByRole('menuitem', { name: 'Expense', exact: true }).click();
  await page.getByRole('menuitem', { name: 'Enter manually' }).click();
  const getDraftScopes = async () =>
    (await world.calls({ path: /\/expense_reports$/ }))
      .filter(({ query }) => query.status === 'draft')
      .map(({ query }) => query.scope);
  await expect.poll(getDraftScopes).toEqual(['myself']);
});

test('a list that loads quickly shows no placeholders, even while another list is loading', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await world.answer({ method: 'GET', path: '/requests/approvals', delay: 30_000, times: 9 });
  await page.goto(world.address);
  await page.getByRole('button', { name: 'Requests', exact: true }).click();
  const countSigns = () =>
    document
      .getAnimations()
      .filter((one) => 'animationName' in one && one.animationName === 'pulse').length;
  await expect.poll(() => page.evaluate(countSigns)).toBeGreaterThan(0);

  await world.answer({ method: 'GET', path: '*/approvables', delay: 3000 });
  const firstSign = page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const find = (pressedAt: number) =>
          new MutationObserver((changes, observer) => {
            const added = changes.flatMap(({ addedNodes }) => [...addedNodes]);
            const isSign = (element: Element) =>
              getComputedStyle(element).animationName === 'pulse';
            const isThere = added.some(
              (node) =>
                node instanceof Element && [node, ...node.querySelectorAll('*')].some(isSign),
            );
            if (!isThere) return;
            observer.disconnect();
            resolve(performance.now() - pressedAt);
          }).observe(document.body, { childList: true, subtree: true });
        addEventListener('click', ({ timeStamp }) => find(timeStamp), {
          capture: true,
          once: true,
        });
      }),
  );
  await press(page, 'Spend');
  expect(await firstSign).toBeGreaterThan(290);
});
