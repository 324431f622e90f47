/*
 * Checks the fault reported for the repeated password.
 */
import { expect, test } from 'vitest';
import { findPasswordFaults } from './findPasswordFaults';

// Two empty fields are equal, so they yield the "required" message and not the mismatch. The
// comparison is case-sensitive.
test.each([
  ['', '', 'password_confirmation_is_required'],
  ['Secret', '', 'passwords_must_match'],
  ['Secret', 'secret', 'passwords_must_match'],
  ['Secret', 'Secret', undefined],
])('new password "%s", repeated as "%s"', (password, password_confirmation, fault) => {
  const faults = findPasswordFaults({ current_password: 'old', password, password_confirmation });
  expect(faults.password_confirmation).toBe(fault);
});
