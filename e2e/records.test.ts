import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { expect, test } from './world.ts';

async function openRecord(page: Page, name: string) {
  await page.goto('/');
  await page.getByRole('button', { name: 'More' }).click();
  await page.getByRole('button', { name: 'View full profile' }).click();
  await page.getByRole('button', { name }).click();
}

test.describe('on the tenth of March', () => {
  test.use({ plan: { now: '2026-03-10T10:00:00+03:00' } });

  test('the newest payslip is read, saved and sent, and nobody else learns of it', async ({
    page,
    world,
  }) => {
    const lines: string[] = [];
    page.on('console', (line) => lines.push(line.text()));
    await world.signIn(page, 'employee');
    await openRecord(page, 'Salary & Financial');
    await expect(page.getByText('Total Salary')).toBeVisible();
    await page.getByRole('button', { name: 'February 2026', exact: true }).click();
    await expect(page.getByText('February 2026 payslip')).toBeVisible();
    const amount = await page
      .getByRole('heading', { name: /^[\d,]+\.00 SAR$/ })
      .first()
      .innerText();
    const net = amount.replace('.00 SAR', '');

    const saving = page.waitForEvent('download');
    await page.getByRole('button', { name: 'Download', exact: true }).click();
    const file = await saving;
    expect(file.suggestedFilename()).toBe('payslip_202602.pdf');
    const text = await readFile(await file.path(), 'latin1');
    expect(text.slice(0, 5)).toBe('%PDF-');
    expect(text).toContain(net);
    await page.getByRole('button', { name: 'OK' }).click();

    await page.getByRole('button', { name: 'Send by email' }).click();
    await expect(page.getByText('Payslip has been sent')).toBeVisible();
    const [letter] = (await world.outbox()).slice(-1);
    expect(letter).toMatchObject({
      to: world.people.employee.login,
      subject: 'Payslip February 2026',
    });

    await page.getByRole('button', { name: 'Back' }).click();
    await page.getByRole('button', { name: 'Back' }).click();
    await page.getByText('Logout').click();
    await page.getByRole('button', { name: 'OK' }).click();
    await expect(page.getByText('Logout Successfully')).toBeVisible();
    const left = await page.evaluate(() =>
      JSON.stringify([{ ...localStorage }, { ...sessionStorage }, window.device.record]),
    );
    for (const trace of [net, net.replace(',', '')])
      expect([left, ...lines].join()).not.toContain(trace);
  });

  test("last year's leaves are looked up beside the balance", async ({ page, world }) => {
    await world.signIn(page, 'employee');
    await openRecord(page, 'Leaves');
    await expect(page.getByText('available annual balance')).toBeVisible();
    await page.getByRole('button', { name: 'History' }).click();
    const ofYear = (year: number) => page.getByText(`05 Jul, ${year} – 16 Jul, ${year}`);
    await expect(page.getByText('09 Nov, 2025')).toBeVisible();

    await page.getByRole('button', { name: 'Filters', exact: true }).click();
    await page.getByText('2024', { exact: true }).click();
    await page.getByText('2025', { exact: true }).click();
    await page.getByRole('button', { name: 'Type', exact: true }).click();
    await page.getByRole('textbox', { name: 'Search for anything' }).fill('ann');
    await expect(page.getByText('Sick', { exact: true })).toBeHidden();
    await page.getByText('Annual', { exact: true }).click();
    await page.getByRole('button', { name: 'Apply filters' }).click();
    await expect(ofYear(2025)).toBeVisible();
    await expect(page.getByText('09 Nov, 2025')).toBeHidden();
    await expect(page.getByRole('button', { name: 'Filters', exact: true })).toHaveText(/2$/);

    await page.getByRole('button', { name: 'Filters', exact: true }).click();
    await page.getByRole('button', { name: 'Reset filters' }).click();
    await page.getByRole('button', { name: 'Close' }).click();
    await expect(page.getByText('09 Nov, 2025')).toBeVisible();
  });
});
