/*
 * Checks the search for an employee's entity, with ids given as text or as numbers, and the
 * request parameters taken from an employee's record.
 */
import { expect, test } from 'vitest';
import {
  findOrganizationEntityIdForEmployee,
  getOrganizationEntityParams,
} from './organizationEntities';

test("an employee's entity is found in both forms of entries", () => {
  const entities = { 12: { employees_ids: [42] }, 9: [7, 8], 5: {} };
  const found = ['42', 8, 99].map((id) => findOrganizationEntityIdForEmployee(entities, id));
  expect(found).toEqual([12, 9, undefined]);
});

// Null falls back to the nested entity, while 0 counts as no entity.
test.each([
  [{ organization_entity_id: null, organization_entity: { id: 3 } }, { organization_entity_id: 3 }],
  [{ organization_entity_id: 0 }, {}],
  [undefined, {}],
])('for the employee %j, requests contain %j', (employee, params) => {
  expect(getOrganizationEntityParams(employee)).toEqual(params);
});
