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
  members: (employeeId: Id, search?: string) =>
    ['team', employeeId, 'members', 'list', ...whenGiven(search)] as const,
};

export const employee = {
  years: (employeeId: Id, params: KeyRecord = {}) =>
    ['employee', employeeId, 'years', params] as const,
  personalAndOrganization: (employeeId: Id) =>
    ['employee', employeeId, 'personal_and_organization'] as const,
};
