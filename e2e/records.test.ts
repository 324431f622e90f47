import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { attach } from './filings.ts';
import { choose, seeRequest } from './forms.ts';
import { appears, openScreen, startAt } from './openScreen.ts';
import { expect, test } from './world.ts';

async function openRecord(page: Page, name: string) {
  await page.goto('/');
  await page.getByRole('button', { name: 'More' }).click();
  await page.getByRole('button', { name: 'View full profile' }).click();
  await page.getByRole('button', { name }).click();
}

test.describe('on the tenth of March', () => {
  test.use({ plan: { now: '2026-03-10T10:00:00+03:00' } });

  test('the newest payslip is opened, downloaded and e-mailed, and leaves no trace after signing out', async ({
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

    const payslip = { method: 'GET', path: '*/202602.pdf' };
    await world.answer({ ...payslip, body: '<html>Sign in to this network</html>' });
    await page.getByRole('button', { name: 'Download', exact: true }).click();
    await expect(page.getByRole('alertdialog')).toContainText('Something went wrong');
    await page.getByRole('button', { name: 'OK' }).click();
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
    await expect(page.getByText('The payslip was sent to your e-mail.')).toBeVisible();
    await page.getByRole('button', { name: 'OK' }).click();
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

  test("the payslip is downloaded in the client's language", async ({ page, world }) => {
    await world.signIn(page, 'employee', 'ar');
    await startAt(page, 'SalaryAndFinancialScreen');
    await page.getByRole('button', { name: 'فبراير 2026', exact: true }).click();
    await expect(page.getByText('صافي الراتب')).toBeVisible();
    const saving = page.waitForEvent('download');
    await page.getByRole('button', { name: 'تنزيل', exact: true }).click();
    await saving;
    const [call] = await world.calls({ path: '202602.pdf' });
    expect(call?.query).toEqual({ locale: 'ar' });
  });

  test('the keyboard focus stays in an open sheet, and returns to the button that opened it', async ({
    page,
    world,
  }) => {
    await world.signIn(page, 'employee');
    await openRecord(page, 'Leaves');
    await page.getByRole('button', { name: 'History' }).click();
    const filters = page.getByRole('button', { name: 'Filters', exact: true });
    await filters.press('Enter');
    const sheet = page.getByRole('dialog');
    await expect(sheet.getByText('2025', { exact: true })).toBeVisible();
    await sheet.getByRole('button', { name: 'Reset filters' }).focus();
    await page.keyboard.press('Tab');
    await expect(sheet.locator(':focus')).toHaveCount(1);
    await page.keyboard.press('Shift+Tab');
    await expect(sheet.getByRole('button', { name: 'Reset filters' })).toBeFocused();
    await page.keyboard.press('Escape');
    await expect(filters).toBeFocused();
  });

  test('the history of leaves is filtered by year and type', async ({ page, world }) => {
    await world.signIn(page, 'employee');
    await openRecord(page, 'Leaves');
    await expect(page.getByText('available annual balance')).toBeVisible();
    await page.getByRole('button', { name: 'History' }).click();
    const ofYear = (year: number) => page.getByText(`5 Jul, ${year} – 16 Jul, ${year}`);
    await expect(page.getByText('9 Nov, 2025')).toBeVisible();

    await page.getByRole('button', { name: 'Filters', exact: true }).click();
    await page.getByText('2024', { exact: true }).click();
    await page.getByText('2025', { exact: true }).click();
    await page.getByRole('button', { name: 'Type', exact: true }).click();
    await page.getByRole('textbox', { name: 'Search for anything' }).fill('ann');
    await expect(page.getByText('Sick', { exact: true })).toBeHidden();
    await page.getByText('Annual', { exact: true }).click();
    await page.getByRole('button', { name: 'Apply filters' }).click();
    await expect(ofYear(2025)).toBeVisible();
    await expect(page.getByText('9 Nov, 2025')).toBeHidden();
    await expect(page.getByRole('button', { name: 'Filters', exact: true })).toHaveText(/2$/);

    await page.getByRole('button', { name: 'Filters', exact: true }).click();
    await page.getByRole('button', { name: 'Reset filters' }).click();
    await page.getByRole('button', { name: 'Close' }).click();
    await expect(page.getByText('9 Nov, 2025')).toBeVisible();
  });
});

test('a request for a new passport is filed, corrected and approved, and adds the passport to the documents', async ({
  page,
  browser,
  world,
}) => {
  const submit = page.getByRole('button', { name: 'Submit' });
  await world.signIn(page, 'employee');
  await openRecord(page, 'Documents');
  await expect(page.getByRole('button', { name: 'Download ID/Iqama' })).toBeVisible();
  await page.getByRole('button', { name: 'Add ID/Iqama & Passport' }).click();
  await submit.click();
  await expect(page.getByText('kindly select document type')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await choose(page, /^Document Type/, /^Passport/);
  await page.getByRole('textbox', { name: 'Number' }).fill('P99');
  await attach(page, 'blurred.pdf');
  await submit.click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Your request was sent.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  // The documents are loaded again, because the service approves some requests at once.
  const readings = { method: 'GET', path: 'employment_files' };
  await expect.poll(async () => (await world.calls(readings)).length).toBe(2);
  await expect(page.getByRole('button', { name: 'Download ID/Iqama' })).toBeVisible();

  // The values of another document's form that is still open must not get into this request.
  const [request] = await world.requestsOf('employee');
  await startAt(page, 'DocumentRequestScreen', { type: 'employee-doc', identification_info: null });
  await attach(page, 'certificate.pdf');
  await openScreen(page, 'RequestsV2DetailsScreen', request);
  await page.getByRole('button', { name: 'Edit' }).click();
  const number = page.getByRole('textbox', { name: 'Number' });
  await expect(number).toHaveValue('P99');
  await number.fill('P100');
  await page.getByRole('button', { name: 'Delete blurred.pdf' }).click();
  await attach(page, 'clear.pdf');
  await page.getByRole('textbox', { name: 'Reason' }).fill('A clearer scan');
  await submit.click();
  await expect(page.getByText('Your request was changed.')).toBeVisible();
  const [change] = await world.calls({ method: 'PUT', path: 'document_requests' });
  expect(change?.body).toMatchObject({
    document_request: {
      category: 'passport',
      passport_number: 'P100',
      reason: 'A clearer scan',
      attachments: [{ filename: 'clear.pdf' }, { filename: 'blurred.pdf', delete: true }],
    },
  });
  await page.getByRole('button', { name: 'OK' }).click();

  const desk = await (await browser.newContext({ baseURL: world.address })).newPage();
  await world.signIn(desk, 'manager');
  await desk.goto('/');
  await desk.getByRole('button', { name: 'Requests', exact: true }).click();
  await desk.getByText('Team Requests', { exact: true }).click();
  const row = seeRequest(desk, 'Document.*Sara');
  await expect(row).toBeVisible();
  // The newest request comes first.
  await desk.getByRole('button', { name: 'Approve', exact: true }).first().click();
  await expect(row.getByLabel('Badge: Approved')).toBeVisible();

  await openRecord(page, 'Documents');
  const scan = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Download Passport' }).click();
  await (await scan).close();
});

test('a document for a colleague offers all types, even if their entity is looked up first', async ({
  page,
  world,
}) => {
  await world.answer({ method: 'GET', path: '*/employees_by_organization_entity', delay: 4000 });
  await world.signIn(page, 'groupDirector');
  await startAt(page, 'DocumentRequestScreen', {
    user: { id: world.people.groupEmployee.id },
    type: 'employee-doc',
    identification_info: null,
  });
  await page.getByRole('button', { name: /^Document Type/ }).click();
  const types = page.getByRole('dialog').getByRole('radio');
  await appears(types.first());
  expect(await types.count()).toBeGreaterThan(1);
});
