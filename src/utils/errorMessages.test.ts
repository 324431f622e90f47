/*
 * Checks which text is picked from failures of different shapes, and when the fallback replaces
 * it.
 */
import { expect, test } from 'vitest';
import { getApiErrorMessage, getErrorMessage, getRejectedThunkMessage } from './errorMessages';

/**
 * Stands in for a failed request, which the code recognises by its `body` property. The
 * constructor creates that property even when the value is undefined, so the row without an answer
 * still counts as a failed request.
 */
class Refusal extends Error {
  constructor(
    message: string,
    readonly body: unknown,
  ) {
    super(message);
  }
}

// The fallback replaces an empty message for a failed request, but not for a plain Error, which
// stays empty. In a record, an empty text counts as missing, so the search moves on from `errors`
// to the record itself.
test.each([
  ['an exception without text', new Error(''), ''],
  ['a call that got no answer', new Refusal('', undefined), 'fallback'],
  ['a text', 'Too late', 'Too late'],
  ['a list of errors', { errors: { message: 'Wrong' }, message: 'Other' }, 'Wrong'],
  ['an empty list of errors', { errors: { message: '' }, message: 'Other' }, 'Other'],
  ['a number', 42, 'fallback'],
  ['nothing', undefined, 'fallback'],
])('the message of %s', (_, failure, message) => {
  expect(getErrorMessage(failure, 'fallback')).toBe(message);
});

// Unlike in the other two functions, an empty `error` text is returned as it is, and a `message`
// beside it is not read.
test.each([
  ['a text', { error: 'No balance' }, 'No balance'],
  ['an empty text', { error: '' }, ''],
  ['a record', { error: { message: 'No balance' } }, 'No balance'],
  ['a record without text', { error: { code: 3 } }, 'fallback'],
  ['only a message', { message: 'Unread' }, 'fallback'],
  ['the body of a thrown refusal', new Refusal('x', { error: 'No balance' }), 'No balance'],
])('a refusal whose error is %s', (_, body, message) => {
  expect(getApiErrorMessage(body, 'fallback')).toBe(message);
});

// The payload goes before the error, provided that its message is a text that is not empty.
test.each([
  [{ payload: { message: 'Locked' }, error: { message: 'Timed out' } }, 'Locked'],
  [{ payload: { message: '' }, error: { message: 'Timed out' } }, 'Timed out'],
  [{ payload: { code: 1 }, error: { message: '' } }, 'fallback'],
  [undefined, 'fallback'],
])('a rejected action %j says %s', (action, message) => {
  expect(getRejectedThunkMessage(action, 'fallback')).toBe(message);
});
