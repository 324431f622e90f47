/*
 * Follows a draft through sending, with promises that the tests settle themselves, so that drafts
 * can be stored or the owner changed while a request is pending. The outcome is read back with
 * `recallDraft` for the stored values and `findSending` for the warning. Text and file are two
 * drafts of one form and share one flag.
 */
import { beforeEach, expect, test } from 'vitest';
import { ApiFailure } from '../http/ApiFailure';
import { dedupedInitializeStorage, getStorage } from '../storage/getStorage';
import { claimDrafts, keepDraft, namePart, recallDraft } from './drafts';
import { findSending, followDraft, leaveDrafts } from './sentDrafts';

const FORM = 'letter';
const FILE = namePart(FORM, 'file');
const ENTERED = { [FORM]: { reason: 'Embassy' }, [FILE]: { name: 'visa.pdf' } };

beforeEach(async () => {
  await dedupedInitializeStorage();
  getStorage().setTokens('token');
  // Only a change of owner clears the drafts. Claiming 'acme/1' twice in a row would return early
  // and leave the data of the previous test.
  claimDrafts('');
  claimDrafts('acme/1');
});

const fail = (details: object) => () =>
  Promise.reject(new ApiFailure({ url: '/x', method: 'POST', ...details }));

test.each([
  ['is deleted after a success', async () => 'Done', { isKept: false, isTold: false }],
  ['is kept after a rejection', fail({ status: 400 }), { isKept: true, isTold: false }],
  ['is kept, with a warning, when there was no response', fail({}), { isKept: true, isTold: true }],
])('a draft whose session ended while it was sent %s', async (_, send, { isKept, isTold }) => {
  const { promise, resolve: answer } = Promise.withResolvers<void>();
  const sending = followDraft(FORM, promise.then(send)).catch(() => {});
  // Stored after `followDraft` has begun, as happens when a session expires during a request.
  for (const [name, value] of Object.entries(ENTERED)) keepDraft(name, value);
  answer();
  await sending;
  for (const name of [FORM, FILE]) expect(recallDraft(name) !== undefined).toBe(isKept);
  expect(findSending(FORM)).toBe(isTold);
});

test('a draft without a response is restored once after the form was left', async () => {
  await followDraft(FORM, fail({})()).catch(() => {});
  leaveDrafts(ENTERED);
  expect(findSending(FORM)).toBe(true);
  for (const name of [FORM, FILE]) {
    expect(recallDraft(name)).toEqual(ENTERED[name]);
    keepDraft(name, undefined);
  }
  // `findSending` has set the stage to 'found', so this second closing removes the flag and stores
  // nothing.
  leaveDrafts(ENTERED);
  expect(findSending(FORM)).toBe(false);
  for (const name of [FORM, FILE]) expect(recallDraft(name)).toBeUndefined();
});

test('while text and file are sent, neither is said to be without a response', async () => {
  const { promise, resolve: answer } = Promise.withResolvers<void>();
  const sending = followDraft(FORM, promise);
  for (const name of [FORM, FILE]) expect(findSending(name)).toBe(false);
  answer();
  await sending;
});

test("a late response doesn't delete the draft of the next person", async () => {
  const { promise, resolve: answer } = Promise.withResolvers<void>();
  const sending = followDraft(FORM, promise);
  claimDrafts('acme/2');
  keepDraft(FORM, ENTERED[FORM]);
  // The owner no longer matches the one noted at the start, so `dropDraft` is skipped.
  answer();
  await sending;
  expect(recallDraft(FORM)).toEqual(ENTERED[FORM]);
});
