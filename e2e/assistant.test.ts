/*
 * Drives the chat screen in a browser while watching or replacing its WebSocket. The helper lets
 * traffic through to the server and hands back the connections, so that a test can cut the newest
 * one or send a message into it. The reconnection test answers the socket itself and counts
 * attempts. Socket routes have to be set before the screen opens, because a route applies to
 * sockets created after it.
 */
import type { Page, WebSocketRoute } from '@playwright/test';
import { button } from './controls.ts';
import { openScreen, startAt } from './openScreen.ts';
import { signInAs } from './signIns.ts';
import { expect, type JourneyWorld, test } from './world.ts';

/**
 * Returns the array that the route keeps filling, so after a reconnection `at(-1)` is the newest
 * connection and not the one that was open when this function returned.
 */
async function openChat(page: Page, world: JourneyWorld, locale: 'en' | 'ar') {
  const connections: WebSocketRoute[] = [];
  await page.routeWebSocket(/\/ask\/ws$/, (connection) => {
    connections.push(connection);
    // Once connected to the server, messages pass in both directions without further handlers, and
    // the test can still close the connection or send into it.
    connection.connectToServer();
  });
  await world.signIn(page, 'employee', locale);
  await startAt(page, 'KelvoAiScreen');
  return connections;
}

test('a chat continues after a lost connection, and when the assistant is opened again', async ({
  page,
  world,
}) => {
  const connections = await openChat(page, world, 'en');
  await button(page, 'English').click();
  await expect(page.getByText('How can I help you?')).toBeVisible();

  const input = page.getByPlaceholder('Message...');
  await input.fill('<b>How</b>');
  await button(page, 'Send').click();
  await expect(page.getByText('Script or HTML tags are not allowed.')).toBeVisible();
  await button(page, 'OK').click();
  await input.fill('How much leave do I have?');
  await button(page, 'Send').click();
  await expect(page.getByText('I am looking that up.')).toBeVisible();
  await expect(page.getByText('of annual leave left.')).toBeVisible();
  const feedback = '*/submit_response_feedback';
  await world.answer({
    method: 'POST',
    path: feedback,
    status: 400,
    body: { message: 'Not now.' },
  });
  await button(page, 'Like').evaluate((element: HTMLElement) => {
    // Both presses come before the next render could disable the button.
    element.click();
    element.click();
  });
  await expect(page.getByText('Not now.')).toBeVisible();
  // Two presses led to one request, so the client itself has to ignore the second press before the
  // button is rendered as disabled.
  expect(await world.calls({ path: 'submit_response_feedback' })).toHaveLength(1);
  await expect(button(page, 'Dislike')).toBeDisabled();

  await input.fill('Who is my manager?');
  await button(page, 'Send').click();
  // The waiting sign shows that the question is still unanswered. Closing the connection before
  // that would not test a lost answer.
  await expect(page.getByRole('status', { name: '...' })).toBeVisible();
  await connections.at(-1)?.close();
  await expect(page.getByRole('status', { name: '...' })).toBeHidden();
  // The lost question isn't answered later by itself. It is typed again and goes out over a new
  // connection.
  await input.fill('Who is my manager?');
  await button(page, 'Send').click();
  await expect(page.getByText('Your manager is')).toBeVisible();

  await button(page, 'Back').last().click();
  await button(page, 'End').click();
  await expect(input).toBeHidden();
  await openScreen(page, 'KelvoAiScreen');
  await expect(page.getByText('Your manager is')).toBeVisible();
  // The language was chosen before the chat was ended, so reopening leads straight to the old
  // messages.
  await expect(button(page, 'English')).toBeHidden();
  await expect(button(page, 'Dislike').first(), 'what was refused is not kept').toBeEnabled();
});

test('the client stops reconnecting when the service closes every connection', async ({
  page,
  world,
}) => {
  let connections = 0;
  // Without `connectToServer`, no server is involved: the page sees a connection that opens and is
  // closed from this side.
  await page.routeWebSocket(/\/ask\/ws$/, (connection) => {
    connections += 1;
    // Closes the connection only after it was established.
    setTimeout(() => void connection.close(), 50);
  });
  await world.signIn(page, 'employee');
  await startAt(page, 'KelvoAiScreen');
  await expect(page.getByText('Kelvi is having trouble loading')).toBeVisible();
  await expect.poll(() => connections).toBe(11);
  await button(page, 'Reload').click();
  // One press of "Reload" makes one more attempt, 11 + 1 = 12, and doesn't begin another series.
  await expect.poll(() => connections).toBe(12);
  await expect(button(page, 'Reload')).toBeVisible();
});

test('answers come in the chosen language, and tables break no words', async ({ page, world }) => {
  // The Arabic name is empty, so the Arabic chat has to fall back to the English one.
  const people = { employee: { name: { en: 'John Smith', ar: '' } } };
  await world.patch({ set: { people } });
  const connections = await openChat(page, world, 'ar');
  await expect(page.getByText('John Smith')).toBeVisible();
  await button(page, 'الإنجليزية').click();
  await expect(page.getByText('How can I help you?')).toBeVisible();
  const answer = '| Emergency | Entitled | Remaining |\n|--|--|--|\n| leave | 5 days | 5 days |';
  // Sent from the route, the answer reaches the page as if the service had written it, which fixes
  // the table's exact words.
  connections.at(-1)?.send(JSON.stringify({ answer, message_id: 1 }));
  for (const word of ['Emergency', 'Remaining']) {
    const shown = await page.getByText(word).boundingBox();
    // A word broken over two lines would make its box higher than 30 pixels.
    expect(shown?.height, `${word} stands in one line`).toBeLessThan(30);
  }
  // Removing the stored choice makes the chat ask for the language again when it is next started.
  await page.evaluate(() => localStorage.removeItem('persist/kelvo_ai_language'));
  await startAt(page, 'KelvoAiScreen');
  await button(page, 'عربي').click();
  await page.getByPlaceholder('رسالة...').fill('من هو مديري؟');
  await button(page, 'إرسال').click();
  await expect(page.getByText('مديرك هو')).toBeVisible();
});

test('the assistant asks the next person on the device for their language', async ({
  page,
  world,
}) => {
  await openChat(page, world, 'en');
  await button(page, 'English').click();
  await openScreen(page, 'ProfileScreen');
  await page.getByText('Logout').click();
  await button(page, 'OK').click();
  await expect(page.getByText('Logout Successfully')).toBeVisible();
  await button(page, 'OK').click();
  await signInAs(page, world, 'administrator');
  await openScreen(page, 'KelvoAiScreen');
  // The first person's choice of English must not carry over to the administrator, who is offered
  // the choice anew.
  await expect(button(page, 'English')).toBeEnabled();
});
