/*
 * Files staff requests through their forms and compares what is sent with what was filled in. A
 * table pairs the steps for each form with the path, the expected body and the text of the
 * resulting row, and one test hands the whole table to fileInTurn. Another test files for a team
 * member instead, which changes the requests on offer and the employee in the path. The expected
 * bodies also pin down conversions between typed and sent values, such as digits, dates and
 * trimmed text.
 */
import type { Page } from '@playwright/test';
import { attach, type Filing, fileInTurn, findFiled, write } from './filings.ts';
import { choose, openCatalogue, setDay } from './forms.ts';
import { expect, test } from './world.ts';

// Gives the tests a fixed present in March 2026. The days picked below name no year, yet the
// expected bodies contain 2026, so moving this moment means adapting both.
test.use({ plan: { now: Date.parse('2026-03-10T09:00:00+03:00') } });

/** The sheet in which a further expense is added or a listed one is edited. */
const sheet = (page: Page) => page.getByRole('dialog');

/** Requests that a manager files one after the other. */
const FILINGS: readonly Filing[] = [
  {
    kind: 'Hiring',
    fill: async (page) => {
      await write(page, 'Job title (English)', 'Accountant');
      await write(page, 'Job title (Arabic)', 'محاسب');
      // Typed as an Arabic-Indic digit but expected in the body as the string '2', so the form has
      // to convert it.
      await write(page, 'No. of vacancies', '٢');
      await setDay(page, /^Expected start date/, / 22 March/);
      await choose(page, /^Location/, /^King Fahd Road/);
      await choose(page, /^Job type/, /^Full time/);
      await choose(page, /^Hiring Manager/, /^Khalid Al-Harbi/);
      await write(page, 'Notes (optional)', 'Two have left');
    },
    path: '/employees/0/hiring_requests',
    body: {
      hiring_request: {
        no_of_vacancies: '2',
        title_ar: 'محاسب',
        title_en: 'Accountant',
        request_type: 'HiringRequest',
        employee_id: expect.any(Number),
        start_date: '2026-03-22',
        location_id: expect.any(Number),
        employment_type_id: 1,
        hiring_manager_id: expect.any(Number),
        reason: 'Two have left',
      },
    },
    row: 'Accountant',
  },
  {
    kind: 'Expense claim',
    fill: async (page) => {
      const add = page.getByRole('button', { name: 'Add', exact: true });
      // No further expense can be added while the first one is still empty.
      await expect(add).toBeDisabled();
      await write(page, 'Item Name', 'Taxi');
      // The leading space in the pattern matters: without it, 19 March and 29 March would match as
      // well.
      await setDay(page, /^Date/, / 9 March/);
      await write(page, 'Amount', '86.5');
      await write(page, 'Description', 'To the airport');
      await attach(page, 'taxi.pdf');
      // Further items are entered in a sheet, unlike the first, which is filled in on the page
      // itself.
      for (const name of ['Hotel', 'Lunch']) {
        await add.click();
        await sheet(page).getByRole('textbox', { name: 'Item Name' }).fill(name);
        await sheet(page).getByRole('button', { name: /^Date/ }).click();
        // The calendar opens as another dialog on top of the sheet, so the day is looked for in
        // the last one.
        await sheet(page)
          .last()
          .getByRole('button', { name: / 8 March/ })
          .click();
        await sheet(page).getByRole('textbox', { name: 'Amount' }).fill('640');
        await sheet(page).getByRole('textbox', { name: 'Description' }).fill('Jeddah');
        await sheet(page).getByRole('button', { name: 'Add' }).click();
        // The next round presses a button on the page and looks for a single sheet, so this one
        // has to be gone first.
        await expect(sheet(page)).toBeHidden();
      }
      await page.getByRole('button', { name: /Lunch/ }).click();
      await sheet(page).getByRole('button', { name: 'Delete' }).click();
      // Three items were entered and Lunch was deleted, which leaves Taxi and Hotel on display.
      // The body still carries all three, with Lunch marked by _destroy.
      await expect(page.getByText('Item Details (2)')).toBeVisible();
      await write(page, 'Reason', 'Trade fair');
    },
    path: '/finance/employees/0/expense_claim_requests',
    body: {
      expense_claim_request: {
        title: '-',
        reason: 'Trade fair',
        ecr_items_attributes: [
          {
            name: 'Taxi',
            // The first item is sent with its date as displayed. Amounts are sent as typed.
            date: '09 March, 2026',
            amount: '86.5',
            description: 'To the airport',
            ecr_attachments_attributes: [
              {
                attachment: 'data:application/pdf;base64,JVBERg==',
                attachment_file_name: 'taxi.pdf',
                attachment_file_size: 4,
              },
            ],
          },
          ...['Hotel', 'Lunch'].map((name) => ({
            name,
            date: '2026-03-08',
            amount: '640',
            description: 'Jeddah',
            ecr_attachments_attributes: null,
            ...(name === 'Lunch' && { _destroy: true }),
          })),
        ],
      },
    },
    row: 'Taxi',
  },
  {
    kind: 'Offboarding request',
    fill: async (page) => {
      // Submitting the empty form must bring up a message instead of a request. It is dismissed
      // before the fields are used.
      await page.getByRole('button', { name: 'Submit' }).click();
      await expect(page.getByText('Kindly select offboarding type')).toBeVisible();
      await page.getByRole('button', { name: 'OK' }).click();
      await choose(page, /^Offboarding type/, /^Retirement/);
      // The spaces around the text are absent from the expected body, which shows that it is
      // trimmed.
      await write(page, 'What happened', ' I have earned it. ');
      await setDay(page, /^Last working day/, / 31 March/);
    },
    path: '/employees/0/offboarding_requests',
    body: {
      offboarding_request: {
        last_working_day: '2026-03-31',
        initiator: 'employee',
        termination_details: 'I have earned it.',
        termination_type: 'retirement',
      },
    },
    row: 'Retirement',
  },
  {
    kind: 'Resignation',
    // Only two fields are filled in, and the body is expected to carry an empty reason. The date
    // goes out as displayed, '30 March, 2026', whereas the offboarding request sends '2026-03-31'.
    fill: async (page) => {
      await setDay(page, /^Last working day/, / 30 March/);
      await choose(page, /^Resignation reason/, /^Further studies/);
    },
    path: '/employees/0/resignation_requests',
    body: {
      resignation_request: { date: '30 March, 2026', reason: '', resignation_reason: '2' },
    },
    row: 'Further studies',
  },
];

test('hiring, expense, offboarding and resignation requests are sent as they were filled in', async ({
  page,
  world,
}) => {
  // All four forms are filed within one test, which needs more than the default limit of 30
  // seconds.
  test.setTimeout(90_000);
  await world.signIn(page, 'manager');
  await openCatalogue(page);
  await fileInTurn(page, world, FILINGS, world.people.manager.id);
});

test('a manager files an offboarding request for a team member', async ({ page, world }) => {
  const { employee } = world.people;
  const isOffered = { isOffered: true, isRegistered: true };
  // Both people get the same access to earned salary. If the entry disappears after the change of
  // person, the reason cannot be that the employee lacks access.
  await world.patch({
    set: { people: { manager: { wageAccess: isOffered }, employee: { wageAccess: isOffered } } },
  });
  await world.signIn(page, 'manager');
  await openCatalogue(page);
  const wages = page.getByRole('button', { name: 'Earned salary', exact: true }).last();
  await expect(wages).toBeVisible();
  await page.getByRole('button', { name: 'Change' }).click();
  const team = page.getByRole('dialog');
  await team.getByRole('textbox').fill('sara');
  await team.getByRole('radio', { name: employee.name }).click();
  await team.getByRole('button', { name: 'Select', exact: true }).click();
  const offboarding = page.getByRole('button', { name: 'Offboarding request', exact: true });
  // Waits for the employee's catalogue before checking that the wages are gone, as they could also
  // be hidden for a moment while it loads.
  await expect(offboarding).toBeVisible();
  await expect(wages, 'they would be the manager’s own').toBeHidden();
  await offboarding.click();

  // Written before the initiator is chosen and written anew afterwards. Only the later text may
  // appear in the body.
  await write(page, 'What happened', 'Lost with the other side');
  await choose(page, /^Decision initiated by/, /^Employer/);
  await choose(page, /^Offboarding type/, /^End of contract/);
  await write(page, 'What happened', 'The project is over');
  // Both dates are set to 30 March on purpose: an equal day is refused, because the communication
  // date must come strictly before the last working day.
  await setDay(page, /^Communication date/, / 30 March/);
  await setDay(page, /^Last working day/, / 30 March/);
  await page.getByRole('switch').last().click();
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(
    page.getByText('Communication date must be before the last working day'),
  ).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  // Flipping the first switch disables the communication date, so the clash no longer blocks the
  // form and the same last working day is accepted.
  await page.getByRole('switch').first().click();
  await expect(page.getByRole('button', { name: /^Communication date/ })).toBeDisabled();
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('Your request was sent.')).toBeVisible();
  // The path holds the employee's id although the manager is signed in. The comparison covers the
  // whole body, so a communication date sent along would fail it.
  expect(await findFiled(world, `/employees/${employee.id}/offboarding_requests`)).toEqual({
    offboarding_request: {
      last_working_day: '2026-03-30',
      initiator: 'employer',
      termination_details: 'The project is over',
      termination_type: 'end_of_contract',
      regrettable_departure: false,
      eligible_for_rehire: true,
    },
  });
});
