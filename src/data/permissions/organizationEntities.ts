/*
 * Reads the organisation entity from the signed-in employee's company, from an employee's record,
 * or from the lists of employees by entity. The search through the lists serves employees whose
 * record names no entity.
 */
import type { AppState } from '@/core/store/AppState';
import { type EmployeesById, employeesOf } from './hasPermissionV2';

/** Whether the company works with several organisation entities. */
export function selectIsMultiEntityEnabled(state: AppState): boolean {
  return state.authUser.employee?.organization?.multi_entity_enabled === true;
}

type EntityMember = {
  organization_entity_id?: number | null;
  organization_entity?: { id?: number } | null;
};

/** Parameters for requests whose response depends on the organisation entity. */
export function getOrganizationEntityParams(employee: EntityMember | null | undefined): {
  organization_entity_id?: number;
} {
  const id = employee?.organization_entity_id ?? employee?.organization_entity?.id;
  return id ? { organization_entity_id: id } : {};
}

export function findOrganizationEntityIdForEmployee(
  entities: EmployeesById | null | undefined,
  employeeId: number | string,
): number | undefined {
  // Ascending order lets the lowest id win when an employee is listed under several entities.
  return Object.keys(entities ?? {})
    .map(Number)
    .sort((first, second) => first - second)
    .find((id) => employeesOf(entities ?? {}, String(id)).includes(Number(employeeId)));
}
