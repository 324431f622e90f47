/*
 * Checks how questions and replies change the chat's entries, how socket frames are parsed and
 * which texts count as containing tags.
 */
import { expect, test } from 'vitest';
import type { AssistantReplyFrame } from './AssistantChat';
import { hasTags } from './assistantChatUtils';
import { addQuestion, addReply, readFrame } from './chatEntries';

/**
 * Holds two entries, the question and its loader, so a reply that takes the loader's place keeps
 * the length at two.
 */
const asked = addQuestion([], 'How are you?');

test.each<[frame: AssistantReplyFrame, message: string, showFeedbackOptions: boolean]>([
  [{ answer: 'Fine', error: 'No' }, 'Fine', true],
  [{ answer: '', info: 'Twenty questions' }, '⏹️ Twenty questions', false],
  [{ error: 'Broken' }, '📌 Broken', false],
  [{}, '', false],
])('the reply %j replaces the loader', (frame, message, showFeedbackOptions) => {
  const messages = addReply(asked, { ...frame, message_id: 4 });
  expect(messages).toHaveLength(2);
  expect(messages[1]).toMatchObject({ type: 'bot', message, messageId: 4, showFeedbackOptions });
});

test('a second reply is added as an entry of its own, and a reply without a question is ignored', () => {
  // This reply uses up the loader. The next one finds none and is appended: question, 'Wait',
  // 'Done'.
  const once = addReply(asked, { info: 'Wait' });
  expect(addReply(once, { answer: 'Done' })).toHaveLength(3);
  expect(addReply([], { answer: 'Done' })).toEqual([]);
});

test.each([
  ['', undefined],
  ['<html>', undefined],
  ['null', undefined],
  ['{"info":"a"}', { info: 'a' }],
])('the frame %j is read as %j', (text, frame) => expect(readFrame(text)).toEqual(frame));

// In `1 < 2 and 3 > 2` no letter follows the `<`, so the comparison isn't taken for a tag.
test.each([
  ['<SCRIPT>', true],
  ['a </b > c', true],
  ['see <img src=x onerror=y>', true],
  ['1 < 2 and 3 > 2', false],
  ['<> <3 >', false],
])('%j contains tags: %j', (text, expected) => expect(hasTags(text)).toBe(expected));
