/*
 * Three short journeys of an employee who is already signed in: a document is saved, the filters
 * of requests are opened, and the assistant is asked about leave. The openPhone fixture runs the
 * phone in a process of its own and fails the journey if that phone recorded a fault.
 */
import { expect, test } from './phoneTest.ts';

test('a document without a known type is opened by its file extension', async ({
  openPhone,
  world,
}) => {
  const phone = await openPhone({ role: 'employee' });
  await phone.sees('Home');
  await phone.openScreen('DocumentsScreen', { user: { id: world.people.employee.id } });
  await phone.press('Download Highest degree');
  expect(await phone.seesFile('Highest degree.pdf')).toBe('application/pdf');
});

test('the filters of requests open', async ({ openPhone }) => {
  const phone = await openPhone({ role: 'employee' });
  await phone.press('Requests');
  await phone.press('Filters');
  await phone.sees('Apply filters');
});

test('the assistant answers', async ({ openPhone }) => {
  const phone = await openPhone({ role: 'employee' });
  await phone.sees('Home');
  await phone.openScreen('KelvoAiScreen');
  await phone.press('English');
  await phone.sees('How can I help you?');
  await phone.type('Message...', 'How much leave do I have?');
  await phone.press('Send');
  // Only the wording is matched, so the number of days may differ.
  await phone.sees(/of annual leave left/);
});
