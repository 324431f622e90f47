/*
 * Browser tests of an employee's payslips, leaves and documents in the client that
 * showFirstGeneration selects. The tests share openRecord, which signs in, reaches the list of
 * records and opens one of them. Where a failure matters, world.answer replaces the service's
 * answer before the step that triggers the call, and the test then goes on to show that the screen
 * recovers. What was sent to the service is read back through world.calls.
 */
import type { Page } from '@playwright/test';
import { expect, type JourneyWorld, test } from '../world.ts';

test.use({ plan: { now: '2026-03-10T10:00:00+03:00' } });

async function openRecord(page: Page, world: JourneyWorld, name: RegExp) {
  await world.signIn(page, 'employee');
  await world.showFirstGeneration(page);
  await page.goto('/');
  // The tab is found by position, the last one of the last tab list on the page, so a tab added
  // behind it would send these tests elsewhere.
  await page.getByRole('tablist').last().getByRole('tab').last().click();
  await page.getByRole('button', { name }).click();
}

test('a payslip that failed to load can be opened again, downloaded and sent by e-mail', async ({
  page,
  world,
}) => {
  await openRecord(page, world, /^Salary/);
  const view = page.getByRole('button', { name: 'View February 2026' });
  const refusal = { method: 'GET', path: '/finance/employees/*/payslips/202602', status: 404 };
  // With times: 1 only the first load is refused. The second press on the same button therefore
  // has to load the payslip itself, not repeat the message.
  await world.answer({ ...refusal, times: 1, body: { error: 'The pay run is open.' } });
  await view.click();
  await expect(page.getByText('The pay run is open.')).toBeVisible();
  await view.click();
  await expect(page.getByRole('heading', { name: 'February 2026 payslip' })).toBeVisible();
  await expect(page.getByText('Total Deductions')).toBeVisible();

  // The wait starts before the press, since a download that begins at once would otherwise be
  // missed.
  const saving = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Download', exact: true }).click();
  expect((await saving).suggestedFilename()).toBe('payslip_202602.pdf');
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Total Deductions')).toBeHidden();

  await page.getByRole('button', { name: 'All payslips' }).click();
  await page.getByRole('button', { name: 'View January 2026' }).click();
  const path = '/employees/*/payslip_requests';
  await world.answer({ method: 'POST', path, times: 1, body: { error: 'No address is known.' } });
  await page.getByRole('button', { name: 'Send by email' }).click();
  await expect(page.getByText('No address is known.')).toBeVisible();
  await expect(page.getByText('Total Deductions')).toBeHidden();
  // The id must be that of January, 202601, the payslip opened last, and not 202602 from the steps
  // before.
  expect((await world.calls({ path: 'payslip_requests' }))[0]?.body).toEqual({
    payroll_id: 202601,
  });
});

test('the history of leaves can be filtered by year, and reset', async ({ page, world }) => {
  await openRecord(page, world, /^Leaves/);
  await expect(page.getByText('Annual Entitlement')).toBeVisible();
  await page.getByRole('tab', { name: 'History' }).click();
  await expect(page.getByText('5 Jul, 2025')).toBeVisible();
  await page.getByRole('button', { name: 'Year', exact: true }).click();
  await page.getByRole('radio', { name: '2024' }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(page.getByText('5 Jul, 2024')).toBeVisible();
  await expect(page.getByText('5 Jul, 2025')).toBeHidden();
  // The history was already loaded without this filter, so only the latest call tells what "Apply"
  // has sent.
  const last = (await world.calls({ path: 'leaves/history' })).at(-1);
  expect(last?.query).toMatchObject({ year: '2024', all_years: 'false' });
  await page.getByRole('button', { name: 'Year', exact: true }).click();
  await page.getByRole('button', { name: 'Reset' }).click();
  await expect(page.getByText('5 Jul, 2025')).toBeVisible();
});

test("documents that fail to load don't hide the others", async ({ page, world }) => {
  const path = '/employees/*/employment_files';
  // Set before the record is opened, because opening it loads the files. Only this one path is
  // refused, so the ID and the handbook must still appear, and "Highest degree" follows after
  // "Retry".
  await world.answer({ method: 'GET', path, times: 1, status: 404, body: { error: 'No files.' } });
  await openRecord(page, world, /^Documents/);
  await expect(page.getByText('No files.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Download ID/Iqama' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Download Employee handbook' })).toBeVisible();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByRole('button', { name: 'Download Highest degree' })).toBeVisible();
  await page.getByRole('button', { name: 'Add Employee documents' }).click();
  await expect(page.getByText('Document Type', { exact: true })).toBeVisible();
});
