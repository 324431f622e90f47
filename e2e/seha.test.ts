/*
 * Drives the Seha section of a sick leave in the browser as a manager: correcting an ID, being
 * refused, being blocked for a while, and failing to load the employee's ID number. The clock
 * starts at 09:00 on 10 March 2026 and moves on through passTime. Each test signs in before it
 * opens the leave. Answers meant for the first load are set before openLeave, and answers meant
 * for a retry after it.
 */
import type { Page } from '@playwright/test';
import { press } from './controls.ts';
import { countLines } from './countLines.ts';
import { seeRequest } from './forms.ts';
import { expect, test } from './world.ts';

test.use({
  plan: {
    now: Date.parse('2026-03-10T09:00:00+03:00'),
    // Only super administrators can start another check. Others just see the result.
    set: { people: { manager: { isSuperAdmin: true } } },
  },
});

/** A sick leave with an ID for which Seha finds no report. */
const FLU = '9 Mar - 10 Mar, 2026';

/**
 * Both languages have the same keys, so one test body can run in either. The texts have to match
 * what the app shows, as the locators search for them.
 */
const WORDS = {
  en: {
    requests: 'Requests',
    team: 'Team Requests',
    section: 'Seha verification',
    id: 'Seha ID',
    retry: 'Retry',
    formatFault: 'Enter a Seha leave ID starting with PSL or GSL',
    isRunning: 'In progress',
    notFound: 'Report not found',
    verified: 'Verified',
    support: 'contact support',
    facility: 'King Fahad Medical City',
  },
  ar: {
    requests: 'الطلبات',
    team: 'طلبات الفريق',
    section: 'التحقق عبر صحة',
    id: 'رقم إجازة صحة',
    retry: 'إعادة المحاولة',
    formatFault: 'أدخل رقم الإجازة يبدأ بـ PSL أو GSL',
    isRunning: 'جاري التحقق',
    notFound: 'لم يتم العثور على التقرير',
    verified: 'تم التحقق',
    support: 'التواصل مع الدعم',
    facility: 'مدينة الملك فهد الطبية',
  },
} as const;

/**
 * Starts from the home page, so a test can call it again to see the leave freshly loaded. The last
 * match is clicked, because Playwright refuses to click a locator that matches several elements.
 */
async function openLeave(page: Page, { requests, team, section }: (typeof WORDS)['en' | 'ar']) {
  await page.goto('/');
  await press(page, requests);
  await page.getByRole('tab', { name: team }).click();
  await seeRequest(page, FLU).last().click();
  await page.getByRole('button', { name: section }).click();
}

for (const locale of ['en', 'ar'] as const) {
  const words = WORDS[locale];
  test(`a sick leave whose report isn't found is corrected and verified (${locale})`, async ({
    page,
    world,
  }) => {
    await world.signIn(page, 'manager', locale);
    await openLeave(page, words);
    const id = page.getByRole('textbox', { name: words.id });
    const section = page.getByRole('button', { name: words.section });
    await expect(section).toContainText(words.notFound);
    // Lower-case letters are refused by the form itself. The list of calls at the end proves that
    // this attempt wasn't sent.
    await id.fill('psl12345678');
    await press(page, words.retry);
    await expect(page.getByText(words.formatFault)).toBeVisible();
    // The spaces around the ID must be accepted here and be gone from the request that is checked
    // below.
    await id.fill(' PSL12345678 ');
    await press(page, words.retry);
    await expect(section).toContainText(words.isRunning);
    await expect(page.getByRole('link', { name: words.support })).toBeVisible();

    await world.passTime(page, 5);
    await openLeave(page, words);
    await expect(section).toContainText(words.verified);
    await expect(page.getByText(words.facility)).toBeVisible();
    const days = page.getByText(/^\d\d\s\S+\s2026 - /);
    // No-break spaces become plain ones, so that the split finds its separator: "09 Mar 2026 - 10
    // Mar 2026" gives "10 Mar 2026". That last date must then fit on one line.
    const [, lastDay = ''] = (await days.innerText()).replaceAll('\u00a0', ' ').split(' - ');
    expect(await countLines(days, lastDay)).toBe(1);
    await expect(id).toBeHidden();
    const sent = await world.calls({ method: 'PUT', path: 'update_seha_id' });
    // Comparing the whole list also catches a second request, not just a wrong ID.
    expect(sent.map(({ body }) => body)).toEqual([{ leave_request: { seha_id: 'PSL12345678' } }]);
  });
}

test('a refused ID shows the reason, and too many attempts block the form until the stated time', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await openLeave(page, WORDS.en);
  const reason = 'This report belongs to another employee';
  await world.answer({
    method: 'PUT',
    path: '*/update_seha_id',
    status: 422,
    body: { error: 'invalid_seha_id', message: reason },
  });
  await page.getByRole('textbox', { name: 'Seha ID' }).fill('PSL12345678');
  await press(page, 'Retry');
  await expect(page.getByText(reason)).toBeVisible();
  await world.answer({
    method: 'PUT',
    path: '*/update_seha_id',
    status: 429,
    body: { message: 'Too many', data: { retry_after: '2026-03-10T09:40:00+03:00' } },
  });
  await press(page, 'Retry');
  const limit = page.getByText('Try again after 09:40 10/03/26.');
  await expect(limit).toBeVisible();
  const retry = page.getByRole('button', { name: 'Retry', exact: true });
  await expect(retry).toBeDisabled();

  // 41 minutes take the clock from 09:00 to 09:41, just past the stated 09:40. The form must
  // unlock without being reloaded.
  await world.passTime(page, 41);
  await expect(limit).toBeHidden();
  // No new answer is set here, so this retry relies on the 429 having been used up.
  await retry.click();
  await expect(page.getByRole('button', { name: 'Seha verification' })).toContainText(
    'In progress',
  );
});

test('if the employee’s ID number can’t be loaded, the error is shown and no check can be started', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  const lookup = { method: 'GET', path: '*/seha_beneficiary_identification' };
  await world.answer({ ...lookup, status: 400, body: { message: 'Seha is closed' } });
  await openLeave(page, WORDS.en);
  await expect(page.getByText('Seha is closed')).toBeVisible();
  // A failed lookup must not look like an employee without an ID number.
  await expect(page.getByText('Not set')).toBeHidden();
  const retry = page.getByRole('button', { name: 'Retry', exact: true });
  await expect(retry).toBeDisabled();
  // The first "Refresh" button reloads the whole request.
  await page.getByRole('button', { name: 'Refresh', exact: true }).last().click();
  await expect(page.getByText('Seha is closed')).toBeHidden();
  await expect(retry).toBeEnabled();
});

test('an ID number that the service sends as a number can be checked', async ({ page, world }) => {
  await world.signIn(page, 'manager');
  // The document number is deliberately a number and not a string, and the page must still show it
  // and allow a check.
  const data = { document_number: 2012345678, document_type: 'iqama', is_saudi_national: false };
  const path = '*/seha_beneficiary_identification';
  await world.answer({ method: 'GET', path, times: 2, body: { data } });
  await openLeave(page, WORDS.en);
  await expect(page.getByText('2012345678')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Retry', exact: true })).toBeEnabled();
});
