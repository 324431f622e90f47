/*
 * Runs the draft functions on an initialized storage: a value whose write fails stays in memory
 * until the owner changes, and a source without input leaves another source's draft alone.
 */
import { expect, test } from 'vitest';
import { dedupedInitializeStorage } from '../storage/getStorage';
import { claimDrafts, keepDraft, keepOpenDrafts, recallDraft, whenSessionExpires } from './drafts';

test("a draft that can't be stored stays in memory, and only for its owner", async () => {
  const { drafts } = await dedupedInitializeStorage();
  claimDrafts('acme/1');
  keepDraft('letter', { reason: 'Embassy' });
  const { set } = drafts;
  // `openDrafts` returns the same store object each time, so `keepDraft` meets this throwing
  // `set`.
  drafts.set = () => {
    throw new Error('The disk is full');
  };
  keepDraft('letter', { reason: 'Embassy', picked: ['visa.pdf'] });
  drafts.set = set;
  // Differs only in case, so nothing is cleared.
  claimDrafts('Acme/1');
  expect(recallDraft('letter')).toEqual({ reason: 'Embassy', picked: ['visa.pdf'] });
  claimDrafts('acme/2');
  expect(recallDraft('letter')).toBeUndefined();
});

test("an empty form doesn't delete the draft of another form with the same name", async () => {
  await dedupedInitializeStorage();
  const stop = [{ leave: { reason: 'Wedding' } }, { leave: undefined }].map((drafts) =>
    whenSessionExpires(() => drafts),
  );
  expect(keepOpenDrafts()).toBe(true);
  expect(recallDraft('leave')).toEqual({ reason: 'Wedding' });
  for (const end of stop) end();
});
