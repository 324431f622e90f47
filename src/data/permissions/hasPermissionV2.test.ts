/*
 * Checks which scopes let employee 15 act on which target. Each row runs twice: signed in, and
 * without an employee, when even `all` must give false.
 */
import { expect, test } from 'vitest';
import type { PermissionScope, SessionEmployee } from '../session/SessionEmployee';
import { hasPermissionV2 } from './hasPermissionV2';

const ME: SessionEmployee = {
  id: 15,
  subordinate_ids: [1],
  managed_groups_employees_ids: [2],
  own_entity_employee_ids: [3],
};

// A target of -1 passes with `all` but not with `myself`, and the text '15' equals the id 15.
// Employee 4 is in group 7 of the mapping but not in the managed groups, so `group_7` covers them
// and `group` doesn't.
test.each<[PermissionScope, number | string, boolean]>([
  ['all', -1, true],
  [['myself', 'all'], 99, true],
  ['myself', '15', true],
  ['myself', -1, false],
  ['subordinates', 1, true],
  ['group', 2, true],
  ['group', 4, false],
  ['own_entity', 3, true],
  ['group_7', 4, true],
  ['group_7', '5', false],
  ['organization_entity_2', 6, true],
  ['organization_entity_3', 6, false],
  [[], 15, false],
  ['elsewhere', 15, false],
])('the permission scope %j covers employee %s: %s', (permission, targetEmployeeId, expected) => {
  const input = {
    permission,
    targetEmployeeId,
    permissionsGroupMapping: { 7: { employees_ids: [3, 4] } },
    permissionsOrganizationEntityMapping: { 2: [6] },
  };
  expect(hasPermissionV2({ ...input, currentEmployee: ME })).toBe(expected);
  expect(hasPermissionV2({ ...input, currentEmployee: undefined })).toBe(false);
});
