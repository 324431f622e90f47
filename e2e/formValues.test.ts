/*
 * Fills in request forms the way a person does and checks what they keep, show and send. Each test
 * signs somebody in and reaches a form through the catalogue or by opening its screen directly.
 * Where a form is submitted, the test looks both at the message on the screen and at the body that
 * the world recorded, so a value that only looks right still fails. The tests share no state with
 * one another beyond the planned start time.
 */
import { chooseSeveral, findFiled, write } from './filings.ts';
import { choose, openCatalogue, seeRequest, setDay } from './forms.ts';
import { openScreen, start } from './openScreen.ts';
import { expect, test } from './world.ts';

// The world starts on 10 March 2026. `setDay` picks from the month that the calendar shows and
// doesn't turn pages, so 16 March must lie in the starting month.
test.use({ plan: { now: Date.parse('2026-03-10T09:00:00+03:00') } });

test('a refused loan keeps the values of its form (ar)', async ({ page, world }) => {
  await world.signIn(page, 'arabicSpeaker', 'ar');
  await openCatalogue(page, { tab: 'الطلبات', add: 'طلب جديد' });
  await page.getByRole('button', { name: 'سلفة', exact: true }).click();
  await choose(page, /^النوع/, /^سلفة على الراتب/);
  // An Arabic keyboard types Arabic digits.
  await write(page, 'المبلغ', '١٢٠٠٠');
  await setDay(page, /^التاريخ/, / 16 مارس/);
  await choose(page, /^احتساب الأقساط/, /^مبلغ شهري محدد/);
  // The fixed monthly deduction brings a second field of the same name. The last one is the
  // instalment, the first one the loan itself.
  await page.getByRole('textbox', { name: 'المبلغ' }).last().fill('4000');
  await write(page, 'السبب', 'زواج أخي');
  await page.getByRole('button', { name: 'إرسال' }).click();
  await expect(page.getByText('الحد الأعلى لهذه السلفة 10,000.')).toBeVisible();
  await page.getByRole('button', { name: 'حسنًا' }).click();

  const amount = page.getByRole('textbox', { name: 'المبلغ' }).first();
  // The Arabic digits come back as Latin ones with two decimals: ١٢٠٠٠ has become 12000.00.
  await expect(amount).toHaveValue('12000.00');
  await expect(page.getByRole('textbox', { name: 'السبب' })).toHaveValue('زواج أخي');
  // Only the amount is typed again, so the other values in the body below can come only from what
  // the form kept after the refusal.
  await amount.fill('9000');
  await page.getByRole('button', { name: 'إرسال' }).click();
  await expect(page.getByText('تم إرسال طلبك.')).toBeVisible();
  const { id } = world.people.arabicSpeaker;
  expect(await findFiled(world, `/finance/employees/${id}/loan_requests`)).toEqual({
    loan_request: {
      loan_type_id: '3',
      amount: '9000',
      monthly_deduction: '4000.00',
      issue_date: '16-03-2026',
      reason: 'زواج أخي',
    },
  });
});

test('a loan for a team member is in the currency of their salary, if the manager may see it', async ({
  page,
  world,
}) => {
  const { id } = world.people.employee;
  const loan = { request_type: 'LoanRequest', user_id: id };
  const amount = page.getByRole('textbox', { name: 'Amount' }).filter({ visible: true }).first();
  await world.signIn(page, 'manager');
  await start(page);
  await openScreen(page, 'RequestSubmissionScreen', loan);
  // Without a readable salary currency, the form falls back to two decimals, and the manager gets
  // no error for it.
  await expect(amount).toHaveAttribute('placeholder', '0.00');
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await page.getByRole('button', { name: 'Back' }).last().click();

  // The Kuwaiti dinar has three decimals, so the placeholder tells which currency the form took.
  const body = { data: { employee: { currency: { code: 'KWD' } } } };
  await world.answer({ method: 'GET', path: `/employees/${id}`, times: 9, body });
  await openScreen(page, 'RequestSubmissionScreen', loan);
  await expect(amount).toHaveAttribute('placeholder', '0.000');
});

test('a pending request is edited in the form in which it was filed', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await openCatalogue(page);
  await page.getByRole('button', { name: 'Asset', exact: true }).click();
  await chooseSeveral(page, /^Asset Type/, ['Phone', 'Laptop', 'Monitor']);
  // Headset is ticked, but the sheet is left by "Close", which gives the tick up. Removing Monitor
  // must then start from the three confirmed choices, which leaves Phone and Laptop.
  await page.getByRole('button', { name: /^Asset Type/ }).click();
  await page.getByRole('dialog').getByRole('checkbox', { name: 'Headset' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'Delete Monitor' }).click();
  await expect(
    page.getByRole('button', { name: /^Asset Type/ }),
    'what was given up is not chosen by the cross of another one',
  ).toHaveAccessibleName('Asset Type, Phone, Laptop');
  await write(page, 'Reason', 'For the new desk');
  await page.getByRole('button', { name: 'Submit' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await seeRequest(page, 'For the new desk').click();
  await page.getByRole('button', { name: 'Edit' }).click();
  // The second half of a double press must not delete the choice that takes the place.
  await page.getByRole('button', { name: 'Delete Phone' }).dblclick();
  await chooseSeveral(page, /^Asset Type/, ['Headset']);
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('Your request was changed.')).toBeVisible();
  const [change] = await world.calls({ method: 'PUT', path: '/asset_requests/' });
  // Only the differences are sent: the new choice has no `id`, the removed one has the `id` of its
  // stored row and `_destroy`. Laptop is unchanged and therefore absent, which also proves that
  // the double press removed nothing but Phone.
  expect(change?.body).toEqual({
    asset_request: {
      asset_request_types_attributes: [
        { asset_type_id: 4 },
        { id: expect.any(Number), asset_type_id: 2, _destroy: true },
      ],
      reason: 'For the new desk',
      attachments: [],
    },
  });
});

test('a form that is opened over another one of its kind starts empty', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await start(page);
  const open = () => openScreen(page, 'RequestSubmissionScreen', { request_type: 'delegation' });
  // A locator searches anew at each use, so after the second `open` it finds the field of the form
  // on top.
  const reason = page.getByRole('textbox', { name: 'Reason' });
  await open();
  await reason.fill('Half filled');
  await open();
  await expect(reason).toHaveValue('');
});
