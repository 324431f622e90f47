/*
 * Presses push messages while a form is half-written, a request is on its way or a survey is open,
 * and checks that nothing gets lost or mixed up. The messages put further screens above the ones
 * already open, so the tests walk back down with goBack or open a form again to find what was
 * begun. Delayed or dropped answers from world.answer create the moments in between, and have to
 * be prepared before the press that sends the request. What was typed is expected to stay with its
 * own request and its own kind of form.
 */
import type { Page } from '@playwright/test';
import { field, press } from './controls.ts';
import { write } from './filings.ts';
import { choose } from './forms.ts';
import { openScreen, start, startAt } from './openScreen.ts';
import { expect, test } from './world.ts';
import { button } from './writes/Write.ts';

// Messages that are pressed in the middle of something else.

const pressMessage = (page: Page, data: Record<string, string>) =>
  page.evaluate((about) => window.device.pressMessage({ data: about }), data);
/**
 * Goes through the inbox that the message opens, so two screens are added to those already there:
 * the inbox and the request. The tests that count their steps back depend on this.
 */
const openNotification = async (page: Page, text: string) => {
  await pressMessage(page, { category_type: 'requests' });
  await page.getByRole('button').filter({ hasText: text, visible: true }).first().click();
};
const goBack = (page: Page) => button(page, 'Back').last().click();
/**
 * Several forms with this field can be open above one another, and only the one in view is meant.
 */
const reason = (page: Page) => field(page, 'Kindly add reason').filter({ visible: true });

const PRIYAS = 'Asset, asked for by Priya Nair';
const SARAS = 'Leave, asked for by Sara Al-Otaibi';

test('each request gets its own reason and its own decision, and a late answer closes only its own form', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await start(page);
  await openNotification(page, PRIYAS);
  await press(page, 'Reject');
  await reason(page).fill('You already have two laptops, Priya.');

  await openNotification(page, SARAS);
  await press(page, 'Ask for correction');
  // Priya's reason lies open further down, and must not show up in the form for Sara's request.
  await expect(reason(page)).toHaveValue('');
  await reason(page).fill('Three days, please.');
  await world.answer({ method: 'PUT', path: '*/return_for_correction', delay: 2500 });
  // Waiting begins before the press, since a response that came earlier would not be noticed. The
  // promise is awaited only after another form has been opened and filled.
  const answer = page.waitForResponse(/return_for_correction/);
  // The request below the form has a button of the same name, so the last one is taken to send the
  // form.
  await button(page, 'Ask for correction').last().click();

  await openNotification(page, PRIYAS);
  await press(page, 'Reject');
  await reason(page).fill('And a monitor.');
  await answer;
  const sent = await world.calls({ method: 'PUT', path: /return_for_correction$/ });
  // Comparing the full list shows that one correction was sent, and with Sara's reason rather than
  // either of Priya's.
  expect(sent.map(({ query }) => query.reason)).toEqual(['Three days, please.']);
  await expect(reason(page)).toHaveValue('And a monitor.');
  // From Priya's second form the steps lead to her request, to the inbox and then to Sara's
  // request. Had Sara's form stayed open, the third step would end on it and its reason would be
  // in view.
  for (let step = 0; step < 3; step++) await goBack(page);
  // Sara's form has closed itself, and her request says what was decided.
  await expect(reason(page)).toBeHidden();
  // Two more steps pass the inbox above Priya's first form and reach that form, whose reason
  // differs from the one typed later for the same request.
  for (let step = 0; step < 2; step++) await goBack(page);
  await expect(reason(page)).toHaveValue('You already have two laptops, Priya.');
  // Both forms for a rejection were filled but never sent, so the late answer must not have set
  // off either of them.
  expect(await world.calls({ method: 'POST', path: /reject$/ })).toEqual([]);
});

const subject = (page: Page) => field(page, 'Subjected to (EN)').filter({ visible: true });
const LETTER = { request_type: 'letter' };

async function beginLetter(page: Page) {
  await startAt(page, 'RequestSubmissionScreen', LETTER);
  await subject(page).fill('Gulf Bank');
}

async function findLetter(page: Page) {
  await openScreen(page, 'RequestSubmissionScreen', LETTER);
  await expect(subject(page)).toHaveValue('Gulf Bank');
}

test('a begun letter outlives a leave that is changed above it', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await beginLetter(page);
  const [leave] = await world.requestsOf('employee');
  await openScreen(page, 'RequestsV2DetailsScreen', leave);
  await press(page, 'Edit');
  // The leave is changed and sent in full while the letter is unfinished. Clearing what was typed
  // for the leave must leave the letter alone.
  await write(page, 'Reason', 'My sister gets married in Abha');
  await button(page, 'Submit').last().click();
  await expect(page.getByText('Your leave request was changed.')).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByRole('heading', { name: 'Requests', level: 1 })).toBeVisible();
  await findLetter(page);
});

test('a letter that is still being sent is not offered again', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await beginLetter(page);
  await choose(page, /^Letter Type/, /^Salary certificate/);
  // Three seconds leave room to go elsewhere and open the form again while the first letter is
  // still on its way.
  await world.answer({ method: 'POST', path: '*/letter_requests', delay: 3000 });
  await press(page, 'Submit');
  await pressMessage(page, { category_type: 'announcements' });
  await openScreen(page, 'HomeScreen');
  await openScreen(page, 'RequestSubmissionScreen', LETTER);
  // A form that still showed Gulf Bank would invite the employee to send the same letter twice. It
  // has to be empty now, and stay so after the message is closed with OK.
  await expect(subject(page)).toHaveValue('');
  await press(page, 'OK');
  await expect(subject(page)).toHaveValue('');
});

test('a letter without an answer says so when it comes back after another one', async ({
  page,
  world,
}) => {
  const fill = async (recipient: string) => {
    await choose(page, /^Letter Type/, /^Salary certificate/);
    await subject(page).fill(recipient);
    await button(page, 'Submit').last().click();
  };
  const unanswered = page.getByText('No answer came. Look whether it is there');
  await world.signIn(page, 'employee');
  await startAt(page, 'RequestSubmissionScreen', LETTER);
  // The letter is dealt with but its answer is dropped, so the client cannot know whether it
  // arrived. This applies to the first letter, and the second one gets its answer.
  await world.answer({ method: 'POST', path: '*/letter_requests', isDone: true, drop: true });
  await fill('Gulf Bank');
  await expect(unanswered).toBeVisible();
  await press(page, 'OK');
  await pressMessage(page, { category_type: 'requests' });
  await openScreen(page, 'RequestSubmissionScreen', LETTER);
  await press(page, 'Start anew');
  await fill('Embassy');
  await expect(page.getByText('Your request was sent.')).toBeVisible();
  await press(page, 'OK');
  await openScreen(page, 'RequestSubmissionScreen', LETTER);
  // The success of the letter to the embassy must settle that letter alone. The one to Gulf Bank
  // is still without an answer, so its warning and its text have to come back.
  await expect(unanswered).toBeVisible();
  await press(page, 'Continue');
  await expect(subject(page)).toHaveValue('Gulf Bank');
});

test('surveys begin with their own first question, and cost no begun letter', async ({
  page,
  world,
}) => {
  // The data of a push message is text throughout, so the number of the survey is passed as a
  // string.
  const openSurvey = (survey_id: string) =>
    pressMessage(page, { category_type: 'survey', survey_id });
  await world.signIn(page, 'employee');
  await beginLetter(page);
  await openSurvey('7');
  await press(page, 'Later');
  await findLetter(page);

  await openSurvey('9');
  await press(page, 'Start survey');
  await press(page, 'Submit');
  await expect(page.getByRole('heading', { name: 'End of the survey' })).toBeVisible();
  // Survey 9 has just been taken to its end. Survey 7 has to begin at its own first question, not
  // at the place where the other one stopped.
  await openSurvey('7');
  await press(page, 'Start survey');
  await expect(page.getByText('(1)')).toBeVisible();
  await press(page, 'Close');
  await press(page, 'Later');
  await findLetter(page);
});

test('whoever leaves a request before its approval is answered is told the outcome', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'manager');
  await start(page);
  await openNotification(page, SARAS);
  // The answer is held back for a second and a half, so the manager has left the request before it
  // arrives. The outcome must be told on whatever screen is then open.
  await world.answer({ method: 'POST', path: '*/approve', delay: 1500 });
  await button(page, 'Approve').last().click();
  await goBack(page);
  await expect(page.getByText('The request was approved.')).toBeVisible();
});

test('whoever opens a message while a profile is being saved is told the outcome', async ({
  page,
  world,
}) => {
  const user = { id: world.people.employee.id };
  await world.signIn(page, 'administrator');
  await startAt(page, 'EditPersonalScreen', { user });
  await field(page, 'District').fill('Malaz');
  // The delay covers the time in which the message is pressed, so the saving ends while another
  // screen lies above the profile.
  await world.answer({ method: 'PUT', path: `/employees/${user.id}`, delay: 2000 });
  await press(page, 'Save');
  await press(page, 'OK');
  await pressMessage(page, { category_type: 'announcements' });
  await expect(page.getByText('Updated successfully')).toBeVisible();
});

test('what was begun to extend a leave is not in the form that ends it early', async ({
  page,
  world,
}) => {
  const [request] = await world.requestsOf('onLeave');
  // Both forms name their field Reason, and the locator is looked up at each use. It therefore
  // stands for whichever of the two is open.
  const text = field(page, 'Reason');
  await world.signIn(page, 'onLeave');
  await startAt(page, 'RequestsV2DetailsScreen', request);
  await press(page, 'Extend Leave');
  await text.fill('My flight is cancelled');
  await startAt(page, 'RequestsV2DetailsScreen', request);
  await press(page, 'Resume Leave');
  // The request is the same one, so what was begun has to be kept by the kind of change as well as
  // by the request.
  await expect(text).toHaveValue('');
  await goBack(page);
  await press(page, 'Extend Leave');
  // Opening the other form must not have cost the first one its text either.
  await expect(text).toHaveValue('My flight is cancelled');
});
