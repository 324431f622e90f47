/*
 * Checks which access level follows from report and claim permissions together: `all` for reports
 * with `myself` for claims gives just "my".
 */
import { expect, test } from 'vitest';
import { getExpenseAccessLevels } from './useExpensePermissions';

test.each([
  [undefined, undefined, 'none'],
  ['myself', ['myself'], 'my'],
  [['all'], ['myself'], 'my'],
  [['subordinates'], ['group_7'], 'team'],
  ['all', ['all'], 'all'],
])('reports of %j and claims of %j give the level "%s"', (view_reports, view_claims, level) => {
  const levels = getExpenseAccessLevels({
    id: 5,
    permission_scopes: { view_reports, view_claims },
  });
  // Ordered from narrow to wide, so that the last one held is the widest.
  const held = ['my', 'team', 'all'].filter(
    (name) => levels[`${name}ExpensesAccess` as 'myExpensesAccess'],
  );
  expect(held.at(-1) ?? 'none').toBe(level);
});
