/*
 * Opens surveys the way a pressed push message does and follows them to the end. Home has to be
 * visible before the message is pressed, so that the client is ready for it. The first test
 * answers questions of several kinds, survives a refused submission and opens the finished survey
 * again; the second submits without answers.
 */
import type { Page } from '@playwright/test';
import { press } from './controls.ts';
import { expect, test } from './world.ts';

/**
 * The id is a string in the message, while the answers are later sent with it as a number.
 */
const openSurvey = (page: Page, survey_id: string) =>
  page.evaluate((data) => window.device.pressMessage({ data }), {
    category_type: 'survey',
    survey_id,
  });

test('a survey opens from its push message, and can be answered only once', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await expect(page.getByText('Quick actions', { exact: true })).toBeVisible();
  await openSurvey(page, '7');
  await expect(page.getByText('5 Questions')).toBeVisible();
  await press(page, 'Start survey');

  const next = page.getByRole('button', { name: 'Next' });
  await expect(next).toBeDisabled();
  await page.getByRole('radio', { name: 'Strongly agree' }).click();
  await next.click();
  // Zero is a real answer: it must enable the next step and arrive as the number 0, not be taken
  // for a missing value.
  await page.getByRole('radio', { name: '0', exact: true }).click();
  // The next question is optional, but a double press must not skip it.
  await next.dblclick();
  await expect(page.getByText('(3)')).toBeVisible();
  await next.click();
  await page.getByRole('checkbox', { name: 'Flexible hours' }).click();
  await page.getByRole('checkbox', { name: 'Training' }).click();
  // One step back and forth shows that the ticks are kept when their question leaves the screen.
  await press(page, 'Previous');
  await next.click();
  await expect(page.getByRole('checkbox', { name: 'Training' })).toBeChecked();
  await next.click();
  await page.getByPlaceholder('Type your answer').fill('Better coffee');

  const refusal = { status: 503, body: { error: 'The surveys are having a rest' } };
  // The refusal is meant for the first submission; the second one, with the same answers, gets
  // through.
  await world.answer({ method: 'POST', path: '/common/survey_answers', ...refusal });
  await press(page, 'Submit');
  await expect(page.getByText('The surveys are having a rest')).toBeVisible();
  await expect(page.getByPlaceholder('Type your answer')).toHaveValue('Better coffee');
  await press(page, 'Submit');
  await expect(page.getByRole('heading', { name: 'End of the survey' })).toBeVisible();
  // The first call is the refused one, so the comparison takes the second.
  const [, sent] = await world.calls({ method: 'POST', path: '/common/survey_answers' });
  // The third question was passed without an answer, and its id, 73, is left out instead of being
  // sent with an empty value.
  expect(sent?.body).toEqual({
    survey_answer: [
      { survey_question_id: 71, value: 'strongly_agree', survey_id: 7 },
      { survey_question_id: 72, value: 0, survey_id: 7 },
      { survey_question_id: 74, value: ['Flexible hours', 'Training'], survey_id: 7 },
      { survey_question_id: 75, value: 'Better coffee', survey_id: 7 },
    ],
  });

  await press(page, 'Go to home');
  await expect(page.getByText('Quick actions', { exact: true })).toBeVisible();
  // Opened again, the survey goes straight to its end and offers no second start.
  await openSurvey(page, '7');
  await expect(page.getByRole('heading', { name: 'End of the survey' })).toBeVisible();
});

test('a survey can be submitted without answering any question', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await expect(page.getByText('Quick actions', { exact: true })).toBeVisible();
  await openSurvey(page, '9');
  await press(page, 'Start survey');
  await press(page, 'Submit');
  await expect(page.getByRole('heading', { name: 'End of the survey' })).toBeVisible();
  await press(page, 'Go to home');
  await expect(page.getByText('Quick actions', { exact: true })).toBeVisible();
});
