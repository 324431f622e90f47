/*
 * Files flight tickets through the form with two steps, on its own and as part of a leave, and
 * compares what reached the service with the complete expected body. The constants traveler and
 * flight describe the two halves of that body, and fillFlight makes the choices behind the second.
 * The tests go back, leave the app or get refused on the way, because the values of both steps
 * have to survive this until the ticket is sent, while a link that became invalid must not.
 */
import type { Page } from '@playwright/test';
import { findFiled, write } from './filings.ts';
import { choose, openCatalogue, setDay } from './forms.ts';
import { startAt } from './openScreen.ts';
import { expect, test } from './world.ts';
import { fillTicket } from './writes/filingWrites.ts';

test.use({ plan: { now: Date.parse('2026-03-10T09:00:00+03:00') } });

/**
 * The traveler as the first step sends it. The tests choose only the country that issued the
 * document; the other values come filled in from the employee's data.
 */
const traveler = {
  first_name: 'Sara',
  last_name: 'Al-Otaibi',
  name_on_passport: 'SARA AL-OTAIBI',
  gender: 'female',
  birth_date: expect.any(String),
  nationality_id: '1',
  id_type: 'national_id',
  id_number: expect.any(String),
  id_expiry_date: '2028-09-10',
  document_issuing_country_id: '1',
};

/**
 * Both languages have the same keys, since fillFlight takes the type of the English words and is
 * also given the Arabic ones.
 */
const words = {
  en: {
    catalogue: { tab: 'Requests', add: 'New request' },
    kind: 'Flight ticket',
    country: /^Document issuing country/,
    next: 'Next',
    from: /^From/,
    to: /^To/,
    departure: /^Departure date/,
    day: / 22 March/,
    cabin: /^Cabin class/,
    economy: /^Economy/,
    code: /^Select$/,
    submit: 'Submit',
    sent: 'Your request was sent.',
  },
  ar: {
    catalogue: { tab: 'الطلبات', add: 'طلب جديد' },
    kind: 'تذكرة سفر',
    country: /^بلد إصدار المستند/,
    next: 'التالي',
    from: /^من/,
    to: /^إلى/,
    departure: /^تاريخ المغادرة/,
    day: / 22 مارس/,
    cabin: /^درجة السفر/,
    economy: /^السياحية/,
    code: /^اختر$/,
    submit: 'إرسال',
    sent: 'تم إرسال طلبك.',
  },
};

/** Fills in only the required fields of the second step. */
async function fillFlight(page: Page, text: (typeof words)['en']) {
  await choose(page, text.from, /RUH/);
  await choose(page, text.to, /CAI/);
  await setDay(page, text.departure, text.day);
  await choose(page, text.cabin, text.economy);
  await choose(page, text.code, /^\+966/);
}

/**
 * What the choices in fillFlight become: RUH is sent as airport 1, CAI as airport 3, and the day
 * as 2026-03-22. The switch for a round trip is not touched there, hence false.
 */
const flight = {
  departure_date: '2026-03-22',
  flight_class: 'economy',
  origin_airport_id: '1',
  destination_airport_id: '3',
  contact_info: {
    email: expect.stringContaining('@'),
    phone: { number: expect.any(String), code: '+966' },
  },
  round_trip: false,
};

test('a flight ticket for an employee and a child is filed in two steps, which both keep their values', async ({
  page,
  world,
}) => {
  const text = words.en;
  const { id } = world.people.employee;
  await world.signIn(page, 'employee');
  await openCatalogue(page);
  await page.getByRole('button', { name: text.kind, exact: true }).click();
  await expect(page.getByText('2 Tickets').first()).toBeVisible();

  await page.getByRole('button', { name: 'Add dependent' }).click();
  await choose(page, /^Dependent name/, /^Faisal/);
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('button', { name: 'Save' }).click();
  // Five fields are missing: the name on the passport, the expiry date, the nationality, the type
  // of document and the country that issued it. They are the ones filled in below; the rest is
  // known from the family's data.
  await expect(sheet.getByRole('alert')).toHaveCount(5);
  await sheet.getByRole('textbox', { name: 'Name on passport' }).fill('FAISAL AL-OTAIBI');
  // A pressed push message closes the sheet, which must keep its values.
  await page.evaluate(() =>
    window.device.pressMessage({ data: { category_type: 'announcements' } }),
  );
  await expect(sheet).toBeHidden();
  // The pressed message has opened another screen, so the way back leads to the ticket, where the
  // sheet is opened anew.
  await page.getByRole('button', { name: 'Back' }).first().click();
  await page.getByRole('button', { name: 'Add dependent' }).click();
  await expect(sheet.getByRole('textbox', { name: 'Name on passport' })).toHaveValue(
    'FAISAL AL-OTAIBI',
  );
  await setDay(page, /^ID\/Passport expiry date/, / 20 March/);
  await choose(page, /^Nationality/, /^Saudi/);
  await choose(page, /^Document ID type/, /^Passport/);
  await choose(page, /^Document issuing country/, /^Saudi/);
  await sheet.getByRole('button', { name: 'Save' }).click();
  // The age is counted at the planned date: born on 3 June 2016, Faisal has not had his birthday
  // by 10 March 2026 and is 9, not 10.
  await expect(page.getByText('Son (Male) - 9 Years')).toBeVisible();
  await expect(page.getByText('Covering 50% of the ticket')).toBeVisible();

  await page.getByRole('button', { name: text.next }).click();
  // The expectation allows exactly one alert, so the missing country must be the only complaint
  // about the first step.
  await expect(page.getByRole('alert')).toHaveText('Required');
  await choose(page, text.country, /^Saudi/);
  await page.getByRole('button', { name: text.next }).click();
  await expect(page.getByRole('alert')).toHaveCount(0);
  await fillFlight(page, text);
  // Switching to a round trip makes the return date required. Switching back must remove the
  // complaint with the field, or a one-way ticket could not be sent.
  await page.getByRole('switch').click();
  await page.getByRole('button', { name: text.submit }).click();
  await expect(page.getByRole('alert')).toHaveText('Required');
  await page.getByRole('switch').click();
  await expect(page.getByRole('alert'), 'a one-way ticket has no return date').toHaveCount(0);
  await page.getByRole('switch').click();
  await setDay(page, /^Return date/, / 29 March/);
  // Replaces the economy class chosen by fillFlight. The notice about the policy is only a
  // warning, as the ticket is later sent with this class.
  await choose(page, /^Cabin class/, /^Business/);
  await expect(page.getByText('This cabin class is a policy exception')).toBeVisible();
  await page.getByRole('button', { name: /^Add annual leave/ }).click();
  await page
    .getByRole('dialog')
    .getByRole('radio', { name: /17 April/ })
    .click();

  // Going back to the first step must keep the values of the second.
  await page.getByRole('button', { name: 'Back' }).first().click();
  // The changed name shows that an edit in the first step reaches the request, together with the
  // values of the second step that were entered before it.
  await write(page, 'First name', 'Sarah');
  await page.getByRole('button', { name: text.next }).click();
  await page.getByRole('button', { name: text.submit }).click();
  await expect(page.getByText(text.sent)).toBeVisible();
  const path = `/flight_tickets/employees/${id}/flight_ticket_requests`;
  // The whole body is compared, so a field too many fails as well. The order matters: the entries
  // after the spread replace its economy class and its one-way trip.
  expect(await findFiled(world, path)).toEqual({
    flight_ticket_request: {
      ...flight,
      traveler_info: { ...traveler, first_name: 'Sarah' },
      flight_class: 'business',
      round_trip: true,
      return_date: '2026-03-29',
      linked_request_sequential_id: expect.any(Number),
      flight_ticket_request_dependents_attributes: [
        {
          first_name: 'Faisal',
          last_name: 'Al-Otaibi',
          name_on_passport: 'FAISAL AL-OTAIBI',
          relationship: 'son',
          gender: 'Male',
          date_of_birth: '2016-06-03',
          nationality_id: '1',
          id_type: 'passport',
          document_id_type: 'passport',
          id_number: expect.any(String),
          id_expiry_date: '2026-03-20',
          document_issuing_country_id: '1',
          family_detail_id: expect.any(Number),
        },
      ],
    },
  });
});

test('a leave returned for correction is filed again once its flight ticket is complete (ar)', async ({
  page,
  world,
}) => {
  const text = words.ar;
  const { id } = world.people.employee;
  const [returned] = await world.requestsOf('employee', { status: 'Pending for Correction' });
  await world.signIn(page, 'employee', 'ar');
  await startAt(page, 'RequestsV2DetailsScreen', returned);
  await page.getByRole('button', { name: 'تعديل' }).click();
  await page.getByRole('textbox', { name: 'السبب' }).fill('سفر مع العائلة');
  await page.getByRole('button', { name: text.next }).click();

  await choose(page, text.country, /^السعودية/);
  // The leave's form has a "Next" of its own that can still be in the page, so the last one is
  // pressed, which belongs to the ticket.
  await page.getByRole('button', { name: text.next }).last().click();
  await fillFlight(page, text);
  const refusal = 'تتداخل هذه الفترة مع طلب آخر.';
  const path = '/employees/*/leave_requests/*';
  // Only the first attempt is refused. The refusal concerns the dates of the leave, so the person
  // has to go back past both steps of the ticket to reach them.
  await world.answer({ method: 'PUT', path, status: 400, body: { error: refusal } });
  await page.getByRole('button', { name: text.submit }).click();
  await expect(page.getByText(refusal)).toBeVisible();
  await page.getByRole('button', { name: 'حسنًا' }).click();

  // The dates can only be changed in the leave's own form; the ticket is kept meanwhile.
  const back = page.getByRole('button', { name: 'رجوع' }).first();
  // The first press leads from the flight to the traveler, the second from there to the form of
  // the leave.
  await back.click();
  await back.click();
  const reason = page.getByRole('textbox', { name: 'السبب' });
  await expect(reason).toHaveValue('سفر مع العائلة');
  await reason.fill('سفر');
  await page.getByRole('button', { name: text.next }).last().click();
  // The two presses pass the leave and the traveler, and the flight is then sent without filling
  // in anything again. This works only if the ticket was kept while the leave was edited.
  await page.getByRole('button', { name: text.next }).last().click();
  await page.getByRole('button', { name: text.submit }).click();
  await expect(page.getByText('تم تعديل طلب الإجازة.')).toBeVisible();

  const writes = (await world.calls()).filter(
    ({ method }) => method === 'PUT' || method === 'POST',
  );
  // The refused attempt has status 400 and drops out here. Tickets are matched too, so that one
  // filed separately would show up as an extra entry.
  const filed = writes.filter(
    (call) => call.status === 200 && /(leave|flight_ticket)_requests/.test(call.path),
  );
  // A single entry may remain: the changed leave, with the ticket inside it. Its reason is the one
  // from the second visit to the form.
  expect(filed.map(({ method, path, body }) => [`${method} ${path}`, body])).toEqual([
    [
      `PUT /employees/${id}/leave_requests/${returned?.requestId}`,
      {
        leave_request: {
          leave_type_id: 14,
          from: '2026-06-18',
          to: '2026-06-19',
          reason: 'سفر',
          attachments: [],
          is_require_vacation_salary: false,
          is_re_entry_exit: false,
          require_ticket: false,
          require_flight_ticket: true,
          flight_ticket_request: {
            ...flight,
            traveler_info: traveler,
            flight_ticket_request_dependents_attributes: [],
          },
        },
      },
    ],
  ]);
});

test('a leave that can no longer be linked is not sent with the ticket', async ({
  page,
  world,
}) => {
  const { id } = world.people.employee;
  await world.signIn(page, 'employee');
  await startAt(page, 'RequestSubmissionScreen', { request_type: 'flightTicket' });
  await fillTicket(page);
  const link = page.getByRole('button', { name: /^Add annual leave/ });
  await link.click();
  await page
    .getByRole('dialog')
    .getByRole('radio', { name: /17 April/ })
    .click();
  // The button gives way to the linked leave, so its return further down is the sign that the link
  // was dropped.
  await expect(link).toBeHidden();

  const path = `/benefits_management/flight_tickets/employees/${id}/requests/applicable_to_link`;
  // From now on no leave can be linked. The answer is good for nine loads, so that a repeated
  // question does not bring the old leave back.
  await world.answer({ method: 'GET', path, times: 9, body: { data: { requests: [] } } });
  // A stay in the background makes the app load the leaves again when it becomes active, without
  // the form being left.
  await page.evaluate(() => window.device.set({ appState: 'background' }));
  await world.passTime(page, 5);
  await page.evaluate(() => window.device.set({ appState: 'active' }));
  // Without this wait, the ticket could be submitted before the new answer has removed the link.
  await expect(link).toBeVisible();
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('Your request was sent.')).toBeVisible();
  const filed = await findFiled(world, `/flight_tickets/employees/${id}/flight_ticket_requests`);
  // Makes sure that a ticket was filed at all, since the check below would also pass for a body
  // without one.
  expect(filed).toHaveProperty('flight_ticket_request');
  expect(filed).not.toHaveProperty('flight_ticket_request.linked_request_sequential_id');
});
