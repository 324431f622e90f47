/*
 * Builds the cache keys for leaves with the employee as the second part, so `byEmployee(7)` also
 * matches the summary, types and history of employee 7.
 */
import type { Id, KeyRecord } from './KeyParts';

export const leaves = {
  all: () => ['leaves'] as const,
  byEmployee: (employeeId: Id) => ['leaves', employeeId] as const,
  summary: (employeeId: Id, params: KeyRecord = {}) =>
    ['leaves', employeeId, 'list-by-employee-id', params] as const,
  types: (employeeId: Id, params: KeyRecord = {}) =>
    ['leaves', employeeId, 'types', params] as const,
  history: (employeeId: Id, params: KeyRecord) =>
    ['leaves', employeeId, 'history', params] as const,
};
