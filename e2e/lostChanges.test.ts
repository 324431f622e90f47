/*
 * Checks that a change to a returned request takes effect once, even when its answer is lost, the
 * client is restarted or the language changes. `prepare` files a request where needed and has it
 * returned, `edit` opens it in the page, and `read` asks the service what became of it. The tables
 * supply the cases, and the loops below them turn each entry into tests; `LATER` is matched to
 * `CHANGES` by name. The last tests follow begun forms through a change of language.
 */
import type { Page, Request } from '@playwright/test';
import { attach, chooseSeveral } from './filings.ts';
import { choose, setDay } from './forms.ts';
import { openScreen, start } from './openScreen.ts';
import { expect, type JourneyWorld, test } from './world.ts';
import { button } from './writes/Write.ts';

test.use({ plan: { now: Date.parse('2026-03-10T09:00:00+03:00') } });

type Details = {
  status: string;
  reason: string;
  asset_types?: { name_i18n: string }[];
  ecr_items?: { name: string; amount: number }[];
  attachments?: { name: string }[];
};

type Change = {
  /** Files a request and returns it for correction; by default, the one that the demo has. */
  filed?: { path: string; body: object };
  fill: (page: Page) => Promise<unknown>;
  /** Where the change is sent. */
  path: string;
  /** What exists once the change has arrived. */
  found: (request: Details, world: JourneyWorld) => unknown;
  /**
   * Compared with the result of `found` as a whole, so a doubled entry fails as much as a missing
   * one.
   */
  expected: unknown;
};

const submit = (page: Page) => page.getByRole('button', { name: 'Submit' }).last().click();

/**
 * The sheet has an Add button of its own, so the first press goes to the page and the last one to
 * the sheet. Once the sheet is hidden, the form below can be used again.
 */
async function addItem(page: Page, name: string, amount: number) {
  const sheet = page.getByRole('dialog');
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  await sheet.getByRole('textbox', { name: 'Item Name' }).fill(name);
  await setDay(page, /^Date/, / 8 March/);
  await sheet.getByRole('textbox', { name: 'Amount' }).fill(String(amount));
  await sheet.getByRole('textbox', { name: 'Description' }).fill('Jeddah');
  await sheet.getByRole('button', { name: 'Add' }).click();
  await expect(sheet).toBeHidden();
}

/**
 * Stops before Submit, which the tests press themselves, since they have to arrange the lost
 * answer first.
 */
async function fillTicket(page: Page) {
  const next = page.getByRole('button', { name: 'Next' }).last();
  await next.click();
  await choose(page, /^Document issuing country/, /^Saudi/);
  await next.click();
  await choose(page, /^From/, /RUH/);
  await choose(page, /^To/, /CAI/);
  await setDay(page, /^Departure date/, / 22 March/);
  await choose(page, /^Cabin class/, /^Economy/);
  await choose(page, /^Select$/, /^\+966/);
}

const taxi = { name: 'Taxi', date: '2026-03-09', amount: '100', description: 'To the fair' };

/**
 * Each entry yields two tests. The 0 in a path is a placeholder for the employee's id, which
 * `prepare` puts in. What is filed and what `fill` adds make up `expected`: an asset request with
 * a laptop that gets a phone must hold Laptop and Phone.
 */
const CHANGES: Record<string, Change> = {
  'an asset': {
    filed: {
      path: '/employees/0/asset_requests',
      body: {
        asset_request: { asset_request_types_attributes: [{ asset_type_id: 1 }], reason: 'New' },
      },
    },
    fill: (page) => chooseSeveral(page, /^Asset Type/, ['Phone']),
    path: '*/asset_requests/*',
    found: ({ asset_types }) => asset_types?.map(({ name_i18n }) => name_i18n),
    expected: ['Laptop', 'Phone'],
  },
  'an expense': {
    filed: {
      path: '/finance/employees/0/expense_claim_requests',
      body: {
        expense_claim_request: {
          title: '-',
          reason: 'Fair',
          ecr_items_attributes: [{ ...taxi, ecr_attachments_attributes: null }],
        },
      },
    },
    fill: (page) => addItem(page, 'Hotel', 900),
    path: '*/expense_claim_requests/*',
    // The amount of the taxi is filed as the text '100' but expected as the number 100.
    found: ({ ecr_items }) => ecr_items?.map(({ name, amount }) => [name, amount]),
    expected: [
      ['Taxi', 100],
      ['Hotel', 900],
    ],
  },
  'a file of a leave': {
    filed: {
      path: '/employees/0/leave_requests',
      body: {
        leave_request: {
          leave_type_id: 14,
          from: '2026-03-16',
          to: '2026-03-17',
          is_require_vacation_salary: false,
          is_re_entry_exit: false,
          require_ticket: false,
        },
      },
    },
    fill: (page) => attach(page, 'invitation.pdf'),
    path: '*/leave_requests/*',
    found: ({ attachments }) => attachments?.map(({ name }) => name),
    expected: ['invitation.pdf'],
  },
  'the ticket of a leave': {
    fill: fillTicket,
    path: '*/leave_requests/*',
    // The ticket becomes a request of its own, so it is counted in the employee's list, and the
    // details passed in aren't used. A ticket ordered twice would give 2.
    found: async (_, world) =>
      (await world.requestsOf('employee')).filter(
        ({ requestType }) => requestType === 'FlightTicketRequest',
      ).length,
    expected: 1,
  },
};

/**
 * Returns the request as it is opened, a function that reads it from the service, and one that
 * sends what the page has sent.
 */
async function prepare(world: JourneyWorld, { filed }: Pick<Change, 'filed'>) {
  const { employee } = world.people;
  const { token, call } = await world.openSession('employee');
  if (filed) {
    const path = filed.path.replace('0', String(employee.id));
    await call(path, { token, body: filed.body });
    // The first entry of the list is taken for the request just filed, so the order of the list
    // matters here.
    const [request] = await world.requestsOf('employee');
    const manager = await world.openSession('manager');
    const query = `request_id=${request?.requestId}&reason=More`;
    await manager.call(`/employees/${employee.id}/requests/return_for_correction?${query}`, {
      token: manager.token,
      method: 'PUT',
    });
  }
  // Reading the list by status also finds the request that the demo has when nothing was filed.
  // The error stops the test here instead of letting it open a screen without a request.
  const [request] = await world.requestsOf('employee', { status: 'Pending for Correction' });
  if (!request) throw new Error('No request was returned');
  const read = async () =>
    (await call(`/employees/${employee.id}/requests?request_id=${request.requestId}`, {
      token,
    })) as unknown as Details;
  // Repeats the page's call through the session opened above. `call` takes paths without the
  // prefix, so everything up to and including `/v2` is cut off:
  // `/api/v2/employees/7/leave_requests/3` becomes `/employees/7/leave_requests/3`.
  const forward = async (sent: Request) => {
    const { pathname } = new URL(sent.url());
    const body = sent.postDataJSON();
    await call(pathname.replace(/.*\/v2/, ''), { token, method: sent.method(), body });
  };
  return { request, read, forward };
}

async function edit(page: Page, request: object) {
  await openScreen(page, 'RequestsV2DetailsScreen', request);
  await page.getByRole('button', { name: 'Edit' }).click();
}

const ARRIVED = 'What you sent before was received.';
const pressOk = (page: Page) => page.getByRole('button', { name: 'OK' }).click();

for (const [name, change] of Object.entries(CHANGES)) {
  const { path, fill, expected } = change;

  // The first press reaches the service, but the page can't learn that, as the answer and both
  // readings are lost. The second press must notice that the change is already there: the claim
  // then has one Hotel and not two.
  test(`${name} that is added without an answer is there once`, async ({ page, world }) => {
    const { request, read } = await prepare(world, change);
    await world.signIn(page, 'employee');
    await start(page);
    await edit(page, request);
    await fill(page);
    // Neither the answer arrives nor the request, which is read before and after; the next press
    // tries it again.
    await world.answer({ method: 'PUT', path, isDone: true, drop: true });
    await world.answer({ method: 'GET', path: '/employees/*/requests', drop: true, times: 2 });
    await submit(page);
    await expect(page.getByText('No answer came. Please try again.')).toBeVisible();
    await pressOk(page);
    await submit(page);
    await expect(page.getByText('Your change was received.')).toBeVisible();
    await pressOk(page);
    await expect(page.getByRole('button', { name: 'New request' })).toBeVisible();
    expect(await change.found(await read(), world)).toEqual(expected);
  });

  // Here the client ends before it hears anything: the route is never answered, and `start` loads
  // the client anew. What it kept of the begun change must not be added a second time.
  test(`${name} that is added before the client closes is there once`, async ({ page, world }) => {
    const { request, read, forward } = await prepare(world, change);
    await world.signIn(page, 'employee');
    await start(page);
    await edit(page, request);
    await fill(page);
    // The service gets the change, but the page no answer.
    await page.route(
      ({ pathname }) => /_requests\/\d+$/.test(pathname),
      (route) => forward(route.request()),
      { times: 1 },
    );
    await submit(page);
    const found = async () => change.found(await read(), world);
    // The restart has to wait until the forwarded change is in place; otherwise the client could
    // read the old state, and the test would check a different case.
    await expect.poll(found).toEqual(expected);
    await start(page);
    await edit(page, request);
    // For the ticket, the one entry without `filed`, no message is awaited at this point.
    if (change.filed) {
      await expect(page.getByText(ARRIVED)).toBeVisible();
      await pressOk(page);
    }
    await submit(page);
    await expect(page.getByRole('button', { name: 'New request' })).toBeVisible();
    expect(await found()).toEqual(expected);
  });
}

/**
 * Each entry comes on top of the one in `CHANGES`, so `expected` holds what was filed, the first
 * addition and the second.
 */
const LATER: Record<string, { add: (page: Page) => Promise<unknown>; expected: unknown }> = {
  'an asset': {
    add: (page) => chooseSeveral(page, /^Asset Type/, ['Monitor']),
    expected: ['Laptop', 'Phone', 'Monitor'],
  },
  'an expense': {
    add: (page) => addItem(page, 'Dinner', 150),
    expected: [
      ['Taxi', 100],
      ['Hotel', 900],
      ['Dinner', 150],
    ],
  },
  'a file of a leave': {
    // Deleting the file in the form doesn't remove it from the request: the first press has
    // already stored it, so it is expected beside the new one.
    add: async (page) => {
      await page.getByRole('button', { name: 'Delete invitation.pdf' }).click();
      await attach(page, 'programme.pdf');
    },
    expected: ['invitation.pdf', 'programme.pdf'],
  },
};

for (const [name, { add, expected }] of Object.entries(LATER)) {
  test(`after ${name} without an answer, what is entered next waits for another press`, async ({
    page,
    world,
  }) => {
    const change = CHANGES[name] as Change;
    const { request, read } = await prepare(world, change);
    const { path } = change;
    await world.signIn(page, 'employee');
    await start(page);
    await edit(page, request);
    await change.fill(page);
    await world.answer({ method: 'PUT', path, isDone: true, drop: true });
    await world.answer({ method: 'GET', path: '/employees/*/requests', drop: true, times: 2 });
    await submit(page);
    await pressOk(page);
    const reason = page.getByRole('textbox', { name: 'Reason' });
    await reason.fill('Fair in Jeddah');
    await add(page);
    // This press only reports that the earlier change arrived. The reason typed since then isn't
    // sent with it, which the reading proves, and it stays in the field until the next press sends
    // it.
    await submit(page);
    await expect(page.getByText(ARRIVED)).toBeVisible();
    expect((await read()).reason).not.toBe('Fair in Jeddah');
    await pressOk(page);
    await expect(reason).toHaveValue('Fair in Jeddah');
    await submit(page);
    await expect(page.getByRole('button', { name: 'New request' })).toBeVisible();
    const changed = await read();
    expect([changed.reason, change.found(changed, world)]).toEqual(['Fair in Jeddah', expected]);
  });
}

test('a claim that is changed above its own begun form has its new expense once', async ({
  page,
  world,
}) => {
  const change = CHANGES['an expense'] as Change;
  const { request, read } = await prepare(world, change);
  await world.signIn(page, 'employee');
  await start(page);
  await edit(page, request);
  await change.fill(page);
  // The pressed message leads away from the unfinished form, and the same request is then opened a
  // second time above it. Both forms have got a Hotel, but only one may be saved.
  await page.evaluate(() => window.device.pressMessage({ data: { category_type: 'requests' } }));
  await edit(page, request);
  await change.fill(page);
  await submit(page);
  await expect(page.getByText('Your request was changed.')).toBeVisible();
  await pressOk(page);
  // This edit changes the reason only; anything left over from the first form would show up as
  // another Hotel.
  await edit(page, request);
  await page.getByRole('textbox', { name: 'Reason' }).fill('Fair in Jeddah');
  await submit(page);
  // No message is awaited after this press, so the reading is repeated until the reason has
  // arrived.
  await expect.poll(async () => (await read()).reason).toBe('Fair in Jeddah');
  expect(change.found(await read(), world)).toEqual(change.expected);
});

test('whoever returns to a leave whose ticket has arrived without an answer orders no other one', async ({
  page,
  world,
}) => {
  const change = CHANGES['the ticket of a leave'] as Change;
  const { request, read } = await prepare(world, change);
  await world.signIn(page, 'employee');
  await start(page);
  await edit(page, request);
  await change.fill(page);
  await world.answer({ method: 'PUT', path: change.path, isDone: true, drop: true });
  await world.answer({ method: 'GET', path: '/employees/*/requests', drop: true, times: 2 });
  await submit(page);
  await pressOk(page);
  const back = button(page, 'Back').first();
  // Two steps back lead from the flight, past the traveller's name, to the leave itself. Going
  // forward again from there must bring the message and not a new order.
  await back.click();
  await expect(page.getByRole('textbox', { name: 'First name' })).toBeVisible();
  await back.click();
  await button(page, 'Next').click();
  await expect(page.getByText(ARRIVED)).toBeVisible();
  await pressOk(page);
  await expect(page.getByRole('button', { name: 'New request' })).toBeVisible();
  expect(await change.found(await read(), world)).toBe(1);
});

/**
 * Only `filed` is needed here, since these tests change nothing but the reason. 6 March 2026 is a
 * Friday, a day off in a week from Sunday to Thursday.
 */
const TRANSLATED: Record<string, NonNullable<Change['filed']>> = {
  'a business trip': {
    path: '/finance/employees/0/business_trip_requests',
    body: {
      business_trip_request: {
        business_trip_city_id: 4,
        leave_date: '2026-03-22',
        return_date: '2026-03-24',
        additions: [],
        is_require_vacation_salary: false,
        require_ticket: false,
        is_re_entry_exit: false,
      },
    },
  },
  'a letter': {
    path: '/employees/0/letter_requests',
    body: {
      letter_request: {
        date: '2026/03/10',
        letter_type_id: 1,
        directed_to_en: 'Bank',
        directed_to_ar: 'بنك',
      },
    },
  },
  'overtime on a day off': {
    path: '/attendance/employees/0/overtime_requests',
    body: {
      overtime_request: {
        input_type: 'single',
        compensation: 'paid_overtime',
        overtime_logs_attributes: [{ date: '2026-03-06', duration: '02:00' }],
      },
    },
  },
};

for (const [name, filed] of Object.entries(TRANSLATED)) {
  test(`a lost change of ${name} is not said to have arrived because the language was changed`, async ({
    page,
    world,
  }) => {
    const { request, read } = await prepare(world, { filed });
    await world.signIn(page, 'employee');
    await start(page);
    await edit(page, request);
    await page.getByRole('textbox', { name: 'Reason' }).fill('Fair in Dubai');
    // Unlike in the tests above, `isDone` is missing: this change is lost before it takes effect.
    // The request may read differently in the new language, but that must not count as its
    // arrival, so the form still has to offer the reason and send it.
    await world.answer({ method: 'PUT', path: '*_requests/*', drop: true });
    await submit(page);
    await pressOk(page);
    await openScreen(page, 'LanguageSettingsScreen');
    await page.getByRole('radio', { name: 'عربي' }).click();
    await expect(page.getByRole('button', { name: 'الرئيسية' })).toBeVisible();
    await openScreen(page, 'RequestsV2DetailsScreen', request);
    await page.getByRole('button', { name: 'تعديل' }).click();
    await expect(page.getByRole('textbox', { name: 'السبب' })).toHaveValue('Fair in Dubai');
    await page.getByRole('button', { name: 'إرسال' }).click();
    await expect(page.getByText('تم تعديل طلبك.')).toBeVisible();
    expect((await read()).reason).toBe('Fair in Dubai');
  });
}

// Nothing is sent in this test. The begun form must be found again although the labels that lead
// to it have changed.
test('a begun return from leave is still there after the language was changed', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await start(page);
  await button(page, /Unconfirmed return from leave/).click();
  await button(page, 'Back from leave').click();
  await page.getByRole('textbox', { name: 'Reason' }).fill('Well again');
  await openScreen(page, 'LanguageSettingsScreen');
  await page.getByRole('radio', { name: 'عربي' }).click();
  await button(page, /لم تؤكد العودة من الإجازة/).click();
  await button(page, 'العودة من الإجازة').click();
  await expect(page.getByRole('textbox', { name: 'السبب' })).toHaveValue('Well again');
});

/**
 * `fill` chooses by the English name, while `shown` joins the field's label and its value in
 * Arabic. A begun form that kept the chosen text instead of the choice would still show
 * "Marriage".
 */
const CHOICES: Record<string, { fill: Change['fill']; shown: string }> = {
  leave: {
    fill: (page) => choose(page, /^Leave type/, /^Marriage/),
    shown: 'نوع الإجازة, زواج',
  },
  asset: {
    fill: (page) => chooseSeveral(page, /^Asset Type/, ['Monitor']),
    shown: 'نوع العهدة, شاشة',
  },
};

for (const [request_type, { fill, shown }] of Object.entries(CHOICES)) {
  test(`a begun ${request_type} request has its type in the client's new language`, async ({
    page,
    world,
  }) => {
    const open = () => openScreen(page, 'RequestSubmissionScreen', { request_type });
    await world.signIn(page, 'employee');
    await start(page);
    await open();
    await fill(page);
    await openScreen(page, 'LanguageSettingsScreen');
    await page.getByRole('radio', { name: 'عربي' }).click();
    // The Arabic tab shows that the switch has taken effect; a form opened before that could still
    // be in English.
    await expect(button(page, 'الرئيسية')).toBeVisible();
    await open();
    await expect(button(page, shown)).toBeVisible();
  });
}
