/*
 * Builds the cache keys for permissions, teams, employees and form options. Employee keys put the
 * id second and the kind of data after it, so one person's data can be invalidated together.
 */
import type { Id, KeyRecord } from './KeyParts';
import { whenGiven } from './optionalParts';

export const permissions = {
  all: () => ['permissions'] as const,
  employeeByGroupIdMap: () => ['permissions', 'employees_by_group'] as const,
  employeeByOrganizationEntityMap: () =>
    ['permissions', 'employees_by_organization_entity'] as const,
  permittedRequestEntities: () => ['permissions', 'permitted_entities', 'requests'] as const,
};

export const team = {
  // Without a search, the key matches all searches in this team. An empty search text is kept as a
  // part and has an entry of its own.
  members: (employeeId: Id, search?: string) =>
    ['team', employeeId, 'members', 'list', ...whenGiven(search)] as const,
};

export const employee = {
  all: () => ['employee'] as const,
  years: (employeeId: Id, params: KeyRecord = {}) =>
    ['employee', employeeId, 'years', params] as const,
  // Both the key of one record and a prefix: invalidating `byId(7)` also reloads the years, tabs
  // and records of employee 7.
  byId: (employeeId: Id) => ['employee', employeeId] as const,
  personalAndOrganization: (employeeId: Id) =>
    ['employee', employeeId, 'personal_and_organization'] as const,
  // The tab stands where other keys have a fixed name, so the tab 'probation_period' would share
  // its entry with `probationPeriod`.
  profileTab: (employeeId: Id, tab: string) => ['employee', employeeId, tab] as const,
  records: (employeeId: Id, kind: string) => ['employee', employeeId, 'records', kind] as const,
  notificationPreferences: (employeeId: Id) =>
    ['employee', employeeId, 'notification_preferences'] as const,
  probationPeriod: (employeeId: Id) => ['employee', employeeId, 'probation_period'] as const,
};

/** Lists of options for form fields. */
export const lookups = {
  list: (name: string, params: KeyRecord = {}) => ['lookups', name, params] as const,
};
