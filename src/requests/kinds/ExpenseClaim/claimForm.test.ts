/*
 * Checks the round trip of a stored expense through the form: taken over, then written back with
 * its id and date text intact.
 */
import { expect, test } from 'vitest';
import { claimForm } from './claimForm';

test('an unedited expense is sent back unchanged', () => {
  const item = { id: 3, name: 'Taxi', date: '05 March, 2026', amount: 1500, description: 'Home' };
  const taken = claimForm.takeOver({ ecr_items: [item] } as object);
  // `kept` and `picked` are form values that must not show up in the body.
  const values = { ...claimForm.empty, ...taken, reason: 'x', kept: null, picked: [] };
  expect(claimForm.getBody(values, undefined)).toEqual({
    expense_claim_request: {
      title: '-',
      reason: 'x',
      ecr_items_attributes: [{ ...item, _destroy: false, ecr_attachments_attributes: [] }],
    },
  });
});
