/*
 * Plays a new hire's way through the onboarding form in the browser, from the first step to the
 * moment the company lets the person in. The tests control both sides: `world.patch` sets what the
 * company has decided, `world.answer` replaces or delays single answers of the service, and the
 * page is operated by its visible names. Answers have to be set before the action that triggers
 * the read. A decision made while the client is running reaches it through `lookAgain`, which is
 * why that call follows the patches. Results are checked on the screen, in the recorded calls of
 * the service and in the browser's storage.
 */
import type { Page } from '@playwright/test';
import { press } from './controls.ts';
import { attach } from './filings.ts';
import { choose, pickFile, setDay } from './forms.ts';
import { isIdle, openScreen, start, startAt } from './openScreen.ts';
import { expect, test } from './world.ts';

/** Picks a date and waits until the calendar has closed, because it has a "Next" button too. */
async function pickDate(page: Page, field: RegExp, day: RegExp) {
  await setDay(page, field, day);
  await expect(page.getByRole('dialog')).toBeHidden();
}

/**
 * Presses the "Back" arrow above the form. The "Back" button below the form opens the previous
 * step.
 */
const leaveForm = (page: Page) => page.getByRole('button', { name: 'Back' }).first().click();

/** Sends the client to the background and brings it back. */
async function lookAgain(page: Page) {
  // The order matters: the client has to pass through the background and end in the foreground,
  // since a return is what makes it read the company's decision again.
  for (const appState of ['background', 'active'] as const) {
    await page.evaluate((state) => window.device.set({ appState: state }), appState);
  }
}

test('a new hire completes the onboarding in two sessions, corrects a step, and gets access once approved', async ({
  page,
  world,
}) => {
  // The seven steps, a restart and a later correction share one test, because each part builds on
  // what the previous one stored or sent. That takes longer than a usual test.
  test.setTimeout(60_000);
  await world.signIn(page, 'newHire');
  await page.goto('/');
  await press(page, 'Begin onboarding');
  await press(page, 'Get started');

  // Pressed on the empty form. The step has to stay open and mark what is missing, and the lines
  // below then fill in that same step.
  await press(page, 'Next');
  await expect(page.getByText('Required', { exact: true }).first()).toBeVisible();
  await page.getByLabel('Full name in English').fill('Omar Al-Zahrani');
  await page.getByLabel('Full name in Arabic').fill('عمر الزهراني');
  await choose(page, /^Nationality/, /Saudi/);
  await page.getByLabel('Phone number').fill('512345678');
  // The number stays as typed and only the calling code changes. 512345678 is refused with 965 and
  // accepted again with 966, so the check has to run anew when the code changes.
  await choose(page, /966/, /965/);
  await expect(page.getByText('Please enter a valid phone number')).toBeVisible();
  await choose(page, /965/, /966/);
  await expect(page.getByText('Please enter a valid phone number')).toBeHidden();
  // The word boundaries make the pattern match the day 1 alone, not 10, 21 or 31.
  await pickDate(page, /^Birthdate/, /\b1\b/);
  await press(page, 'Next');

  await page.getByLabel('Passport number').fill('A1234567');
  await attach(page, 'blurred.pdf');
  // The first file is removed before the second is attached, so the submission checked below must
  // carry passport.pdf.
  await press(page, /^Delete.*blurred\.pdf/);
  await attach(page, 'passport.pdf');

  // The client is closed in the middle of a step and started again.
  await page.reload();
  // After the restart the form has to resume at the second step, with both the typed number and
  // the attached file, although "Next" was not pressed there before the reload.
  await press(page, 'Begin onboarding');
  await press(page, 'Get started');
  await expect(page.getByText('2/7')).toBeVisible();
  await expect(page.getByLabel('Passport number')).toHaveValue('A1234567');
  await expect(page.getByText('passport.pdf')).toBeVisible();
  // The last "Back" is the button below the form, which leads to the first step. The first one,
  // used by `leaveForm`, would close the form.
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(page.getByLabel('Full name in English')).toHaveValue('Omar Al-Zahrani');
  await press(page, 'Next');

  // Tries the boundary of the date check: the 15th for both dates is refused, and moving the
  // expiry to the 16th is enough to pass. Equal dates therefore count as an error.
  await pickDate(page, /^Passport issue date/, /\b15\b/);
  await pickDate(page, /^Passport expiry date/, /\b15\b/);
  await press(page, 'Next');
  await expect(page.getByText('The passport expires before it was issued.')).toBeVisible();
  await pickDate(page, /^Passport expiry date/, /\b16\b/);
  await press(page, 'Next');

  // Nothing is entered in the third step: it may be passed empty.
  await expect(page.getByText('3/7')).toBeVisible();
  await press(page, 'Next');
  await page.getByLabel('Enter street name').fill('Olaya Street');
  await page.getByLabel('City').fill('Riyadh');
  await press(page, 'Next');
  await page.getByLabel('Name', { exact: true }).fill('Maha');
  await page.getByLabel('Phone').fill('511111111');
  await press(page, 'Next');
  await choose(page, /parking space/, /^No$/);
  await press(page, 'Next');
  await attach(page, 'degree.pdf');
  await press(page, 'Submit');
  const thanks = page.getByText('Thanks! We’ll review your submission');
  await expect(thanks).toBeVisible();

  // A function rather than a stored list, because the calls are asked for again after the
  // correction. The pattern is anchored at the end, so the calls to `validate_submit_form_steps`
  // are not counted.
  const submissions = () => world.calls({ method: 'POST', path: /\/submit$/ });
  // `toMatchObject` compares just the fields named here and ignores others in the body. The answer
  // "No" has to arrive as the value `false`, not as a missing answer, and the telephone number is
  // sent apart from its calling code.
  expect((await submissions())[0]?.body).toMatchObject({
    id: world.people.newHire.id,
    step_name: 'employee_docs',
    onboarding_employee: {
      personal_info: { nationality_id: '1', telephone: '512345678', country_phone_code: '+966' },
      passport: { passport_attachments: { filename: 'passport.pdf' } },
      custom_field_employees_attributes: [{ custom_field_id: 4, value: false }],
      employee_docs: [{ employment_file_type_id: 1, files: [{ filename: 'degree.pdf' }] }],
    },
  });

  // The company sends back a single step with a reason. The client shows the two together, as
  // "Passport: wrong number".
  await world.patch({
    set: { onboarding: { newHire: { step: 'passport', reason: 'wrong number' } } },
  });
  await lookAgain(page);
  await press(page, 'Begin onboarding');
  await expect(page.getByText('Passport: wrong number')).toBeVisible();
  await press(page, 'Get started');
  await page.getByLabel('Passport number').fill('A7654321');
  await press(page, 'Submit');
  await expect(thanks).toBeVisible();
  // The list holds both submissions in order, so the first entry is skipped and the second is the
  // correction.
  const [, correction] = await submissions();
  expect(correction?.body).toMatchObject({
    onboarding_employee: { passport: { passport_number: 'A7654321' } },
  });
  // A correction carries the step that was sent back. Personal data from the first round must not
  // be sent a second time.
  expect(correction?.body).not.toHaveProperty('onboarding_employee.personal_info');

  await world.patch({ set: { onboarding: { newHire: 'approve' } } });
  await lookAgain(page);
  await expect(page.getByRole('button', { name: 'Requests', exact: true })).toBeVisible();
  // Joins all entries of the storage into one text, so that the passport number would be found
  // under whatever key it was kept.
  const kept = await page.evaluate(() => JSON.stringify({ ...localStorage }));
  expect(kept, 'the papers have left the device').not.toContain('A7654321');
});

test('a link pressed during the onboarding does not open later, when the person is let in', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'newHire');
  await page.goto('/');
  // Makes sure that the client has reached the onboarding before the link arrives. Otherwise the
  // link could be handled during the start, which is a different case.
  await expect(page.getByRole('button', { name: 'Begin onboarding' })).toBeVisible();
  const link = `https://${world.people.newHire.slug}.kelvo.example/survey?id=7`;
  await page.evaluate((address) => window.device.openLink(address), link);
  await world.patch({ set: { onboarding: { newHire: 'approve' } } });
  await lookAgain(page);
  await expect(page.getByRole('button', { name: 'Requests', exact: true })).toBeVisible();
  // An element that has not appeared yet counts as hidden, so the next check would pass too early.
  // Waiting for the browser to be idle first gives the survey a chance to open.
  await isIdle(page);
  await expect(page.getByRole('button', { name: 'Start survey' })).toBeHidden();
});

test('a link opens if the company has let the person in while the client was away', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'newHire');
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Begin onboarding' })).toBeVisible();
  // Unlike in the test above, the approval comes before the link and while the client is in the
  // background, so the client can't know of it yet when the link arrives.
  await page.evaluate(() => window.device.set({ appState: 'background' }));
  await world.patch({ set: { onboarding: { newHire: 'approve' } } });
  const link = `https://${world.people.newHire.slug}.kelvo.example/survey?id=7`;
  // Link and return happen in one uninterrupted run of page code. No answer of the service can
  // come in between, so the client has to keep the link until it has read the new decision.
  await page.evaluate((address) => {
    window.device.openLink(address);
    window.device.set({ appState: 'active' });
  }, link);
  await expect(page.getByRole('button', { name: 'Start survey' })).toBeVisible();
});

test('documents can be attached once their types have loaded, and some need an expiry date', async ({
  page,
  world,
}) => {
  const step = 'employee_docs';
  await world.patch({ set: { onboarding: { newHire: { step, reason: '…' } } } });
  // This refusal has to be used up by the first read of the types, so that "Retry" gets the real
  // ones.
  await world.answer({ method: 'GET', path: '*/employment_file_types', status: 404, body: {} });
  await world.signIn(page, 'newHire');
  await page.goto('/');
  await press(page, 'Begin onboarding');
  await press(page, 'Get started');
  // Counts just the steps that were sent back: one here, instead of the seven of a first
  // onboarding.
  await expect(page.getByText('1/1')).toBeVisible();
  await press(page, 'Retry');
  const upload = page.getByRole('button', { name: /Click to upload/ });
  const required = page.getByText('Required', { exact: true });
  // The upload buttons depend on the types, so two of them show that the second read has
  // succeeded.
  await expect(upload).toHaveCount(2);
  // Delays the reading of the first file until the second one is picked, so that both finish at the
  // same time.
  await page.evaluate(() => {
    const { readAsDataURL } = FileReader.prototype;
    const waiting: (() => void)[] = [];
    // A `function` instead of an arrow, because `this` has to be the reader that was called. With
    // the first file the list has one entry and nothing is read; with the second it has two, and
    // both reads start in the same turn. The test must therefore pick exactly two files.
    FileReader.prototype.readAsDataURL = function hold(file) {
      waiting.push(() => readAsDataURL.call(this, file));
      if (waiting.length === 2) for (const read of waiting) read();
    };
  });
  // Both files go to the last upload button, the type that also needs an expiry date. If the two
  // results overwrote each other, one of the names would be gone or could not be deleted.
  for (const name of ['front.pdf', 'back.pdf']) {
    await upload.last().click();
    await pickFile(page, { name });
    await expect(page.getByText(name)).toBeVisible();
  }
  const deletion = (name: string) => page.getByRole('button', { name: `Delete ${name}` });
  await expect(deletion('back.pdf')).toBeVisible();
  // The second half of a double press must not delete the file that has moved up.
  await deletion('front.pdf').dblclick();
  await expect(deletion('front.pdf')).toBeHidden();
  await expect(deletion('back.pdf')).toBeVisible();
  // The file alone does not complete this type: the mark remains until the expiry date is picked.
  // The locator has to match a single element here, so nothing else in the step may be marked as
  // required.
  await expect(required).toBeVisible();
  await pickDate(page, /^Expiry date/, /\b15\b/);
  await expect(required).toBeHidden();
});

test('a file too large to be stored, and questions that failed to load, have to be completed before the submission', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'newHire');
  // Goes through the overview each time, because the form reads `stepName` when it opens and would
  // otherwise stay at the step shown before.
  const openStep = async (stepName: string) => {
    await openScreen(page, 'OnboardingOverviewScreen');
    await openScreen(page, 'OnboardingFormScreen', { stepName });
  };
  await start(page);
  await openStep('id_iqama');
  await page.getByRole('button', { name: /Click to upload/ }).click();
  // Four characters padded with spaces to 4.5 million. Encoded as base64, three bytes become four
  // characters, which makes about 6 million.
  await pickFile(page, { name: 'id.pdf', content: '%PDF'.padEnd(4_500_000) });
  await expect(page.getByText('id.pdf')).toBeVisible();
  // Until the client is closed, the file is still at hand, so the step counts as complete and the
  // journey may go on.
  await expect(page.getByRole('button', { name: 'Next' })).toBeEnabled();
  await openStep('additional_info');
  await choose(page, /parking space/, /^No$/);
  await press(page, 'Next');
  await expect(page.getByText('7/7')).toBeVisible();

  const path = '*/custom_fields';
  await world.answer({ method: 'GET', path, status: 404, body: { error: 'Not now' } });
  // Loads the page anew, which drops all that was held in memory. What could not be stored is lost
  // from here on, and the custom questions are read again, this time with the refusal.
  await start(page);
  await openStep('employee_docs');
  const submit = page.getByRole('button', { name: 'Submit' });
  await expect(page.getByText('Not now')).toBeVisible();
  // Without the questions the client can't know whether answers are missing, so the submission
  // stays locked until "Retry" has brought them.
  await expect(submit).toBeDisabled();
  await press(page, 'Retry');
  await expect(submit).toBeEnabled();

  await openStep('id_iqama');
  // Being in the page is not enough: the hint has to be within the visible part as soon as the
  // step opens.
  await expect(page.getByText('Please attach this again.')).toBeInViewport();
});

test('an onboarding form whose response is lost is submitted only once', async ({
  page,
  world,
}) => {
  const step = 'emergency_contact';
  await world.patch({ set: { onboarding: { newHire: { step, reason: '…' } } } });
  await world.signIn(page, 'newHire');
  await startAt(page, 'OnboardingFormScreen', { stepName: step });
  const name = page.getByLabel('Name', { exact: true });
  await name.fill('Maha');
  await page.getByLabel('Phone').fill('511111111');

  const check = { method: 'POST', path: '*/validate_submit_form_steps' };
  const refusal = { message: 'Whose number is this?' };
  // The refusal comes with status 200 and an error in the body, so the client must not take the
  // status alone for success.
  await world.answer({ ...check, status: 200, body: { error: refusal } });
  await press(page, 'Submit');
  await expect(page.getByText(refusal.message)).toBeVisible();

  // The two seconds leave time to type into the form while the check is still under way.
  await world.answer({ ...check, delay: 2000 });
  // The submission takes effect, but its response is lost. The session read is dropped as well, so
  // the client can't find out at once that the form has arrived and has to report the missing
  // answer.
  await world.answer({ method: 'POST', path: '*/submit', isDone: true, drop: true });
  await world.answer({ method: 'GET', path: '/sessions/employee', drop: true });
  await press(page, 'Submit');
  // The form is locked while it is being sent: later changes would not be submitted.
  await name.focus();
  await page.keyboard.type(' Al-Zahrani');
  await expect(page.getByText('No answer came. Please try again.')).toBeVisible();
  await expect(name).toHaveValue('Maha');
  // The second press has to discover that the first submission arrived, and thank the person
  // without sending it again. The count of calls below proves it.
  await press(page, 'Submit');
  await expect(page.getByText('Thanks! We’ll review your submission')).toBeVisible();
  expect(await world.calls({ method: 'POST', path: /\/submit$/ })).toHaveLength(1);
});

test('the language can be changed halfway through, and Arabic digits are accepted', async ({
  page,
  world,
}) => {
  const step = 'emergency_contact';
  // The Arabic name is empty, so after the change of language the greeting has to fall back to the
  // English one.
  const people = { newHire: { name: { en: 'John Smith', ar: '' } } };
  await world.patch({ set: { people, onboarding: { newHire: { step, reason: '…' } } } });
  const countries = [{ phone_code: '966', name_en: 'Saudi Arabia', name_ar: 'السعودية' }];
  // The same list has to serve all reads of the journey, before and after the change of language,
  // hence the high `times`.
  await world.answer({
    method: 'GET',
    path: '*/countries',
    times: 9,
    status: 200,
    body: { data: { countries } },
  });
  await world.signIn(page, 'newHire');
  await page.goto('/');
  await press(page, 'Begin onboarding');
  await press(page, 'Get started');
  // Until the countries have loaded, the code has a plus.
  const code = page.getByRole('button', { name: '966', exact: true });
  await expect(code).toBeVisible();
  await page.getByLabel('Name', { exact: true }).fill('Maha');
  await leaveForm(page);
  await press(page, 'Settings');
  await press(page, /Language/);
  await page.getByRole('radio', { name: 'عربي' }).click();

  await expect(page.getByText('John Smith!')).toBeVisible();
  await press(page, 'بدء الانضمام');
  await press(page, 'ابدأ الآن');
  // The name was typed under the English label and is found under the Arabic one: changing the
  // language keeps the entries.
  await expect(page.getByLabel('الاسم')).toHaveValue('Maha');
  await expect(code).toBeVisible();
  // The same digits as 512345678 in Arabic script. The submission below has to contain them as
  // Latin digits.
  await page.getByLabel('الهاتف').fill('٥١٢٣٤٥٦٧٨');
  await press(page, 'إرسال');
  await expect(page.getByText('شكرًا لك!')).toBeVisible();
  const [submission] = await world.calls({ method: 'POST', path: /\/submit$/ });
  expect(submission?.body).toMatchObject({
    onboarding_employee: {
      emergency_contact: { name: 'Maha', telephone: '512345678', country_phone_code: '966' },
    },
  });
});

test('what the company decides is seen on the next return to the client', async ({
  page,
  world,
}) => {
  const decide = (newHire: 'approve' | { step: string; reason: string }) =>
    world.patch({ set: { onboarding: { newHire } } });
  const step = 'emergency_contact';
  await decide({ step, reason: 'Who is that?' });
  await world.signIn(page, 'newHire');
  await startAt(page, 'OnboardingFormScreen', { stepName: step });
  const name = page.getByLabel('Name', { exact: true });
  await name.fill('Maha');
  await page.getByLabel('Phone').fill('511111111');
  // The session can't be read right after the submission. The client has to show its thanks all
  // the same, because the submission itself was answered.
  await world.answer({ method: 'GET', path: '/sessions/employee', drop: true });
  await press(page, 'Submit');
  const thanks = page.getByText('Thanks! We’ll review your submission');
  await expect(thanks).toBeVisible();

  // The same step is sent back again, with another reason. The form has to replace the thanks and
  // still hold what was entered before.
  await decide({ step, reason: 'Is that her number?' });
  await lookAgain(page);
  await expect(name).toHaveValue('Maha');
  await expect(thanks).toBeHidden();

  await decide('approve');
  await lookAgain(page);
  await expect(page.getByRole('button', { name: 'Requests', exact: true })).toBeVisible();
});

test('an entered name stays while the calling codes load', async ({ page, world }) => {
  await world.answer({
    method: 'GET',
    path: '*/countries',
    delay: 1500,
    body: {
      data: { countries: [{ phone_code: '966', name_en: 'Saudi Arabia', name_ar: 'السعودية' }] },
    },
  });
  await world.signIn(page, 'newHire');
  await startAt(page, 'OnboardingFormScreen');
  const name = page.getByLabel('Full name in English');
  // 34 characters at 60 ms each take about 2 seconds, longer than the 1.5 seconds by which the
  // countries are delayed. The codes thus arrive at the latest while the name is being typed.
  await name.pressSequentially('Omar Abdullah Al-Zahrani Al-Ghamdi', { delay: 60 });
  // The code without a plus shows that the countries have arrived. Checking the name before that
  // would prove nothing.
  await expect(page.getByRole('button', { name: /^966/ })).toBeVisible();
  await expect(name).toHaveValue('Omar Abdullah Al-Zahrani Al-Ghamdi');
});

test('signing out deletes a half-filled form from the device', async ({ page, world }) => {
  await world.signIn(page, 'newHire');
  await page.goto('/');
  await press(page, 'Begin onboarding');
  await press(page, 'Get started');
  await page.getByLabel('Full name in English').fill('Somebody Secret');
  // The form is left half-filled and unsent, so the name exists on the device alone when the
  // person signs out.
  await leaveForm(page);
  await press(page, 'Settings');
  await press(page, 'Logout');
  await press(page, 'OK');
  // The storage may be read only after the sign-out has finished; before that, the name could
  // rightly still be there.
  await expect(page.getByText('Logout Successfully')).toBeVisible();
  const kept = await page.evaluate(() => JSON.stringify({ ...localStorage }));
  expect(kept).not.toContain('Secret');
});
