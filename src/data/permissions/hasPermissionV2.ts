/*
 * Decides whether an employee falls within the scopes of one permission; a single matching scope
 * is enough. Scopes with a prefix carry an id that `employeesOf` looks up in a mapping, while the
 * others are compared with the signed-in employee's own record. A missing permission, a missing
 * employee or an unknown scope gives false.
 */
import type { PermissionScope, SessionEmployee } from '../session/SessionEmployee';

/** Employee ids by the id of their group or entity; the service sends both entry forms. */
export type EmployeesById = Record<string, readonly number[] | { employees_ids?: number[] }>;

export type PermissionCheckInput = {
  currentEmployee: SessionEmployee | null | undefined;
  /** -1 when the permission isn't about a particular employee. */
  targetEmployeeId: number | string | null | undefined;
  permission: PermissionScope | null | undefined;
  permissionsGroupMapping?: EmployeesById;
  permissionsOrganizationEntityMapping?: EmployeesById;
};

const ENTITY_PREFIX = 'organization_entity_';
const GROUP_PREFIX = 'group_';

export function employeesOf(map: EmployeesById | undefined, id: string): readonly number[] {
  // Only own keys count, so an id such as 'constructor' can't find an inherited property.
  const entry = map && Object.hasOwn(map, id) ? map[id] : undefined;
  if (!entry) return [];
  // `length` tells the forms apart: [6] is returned as it is, and an object without
  // `employees_ids` gives an empty list.
  return 'length' in entry ? entry : (entry.employees_ids ?? []);
}

/** Whether the scopes that the signed-in employee holds for one permission cover an employee. */
export function hasPermissionV2({
  currentEmployee,
  targetEmployeeId,
  permission,
  permissionsGroupMapping,
  permissionsOrganizationEntityMapping,
}: PermissionCheckInput): boolean {
  if (!permission || !currentEmployee) return false;
  const scopes = typeof permission === 'string' ? [permission] : permission;
  if (scopes.includes('all')) return true;
  // Becomes NaN when there is no target, because `Number(null)` would give 0, which looks like an
  // id.
  const target = Number(targetEmployeeId ?? Number.NaN);

  return scopes.some((scope) => {
    if (scope.startsWith(ENTITY_PREFIX)) {
      const id = scope.slice(ENTITY_PREFIX.length);
      return employeesOf(permissionsOrganizationEntityMapping, id).includes(target);
    }
    // The plain scope `group` has no underscore, so it doesn't match here and reaches its own
    // check below.
    if (scope.startsWith(GROUP_PREFIX)) {
      return employeesOf(permissionsGroupMapping, scope.slice(GROUP_PREFIX.length)).includes(
        target,
      );
    }
    if (scope === 'myself') return currentEmployee.id === target;
    if (scope === 'subordinates') return !!currentEmployee.subordinate_ids?.includes(target);
    if (scope === 'group') return !!currentEmployee.managed_groups_employees_ids?.includes(target);
    if (scope === 'own_entity') return !!currentEmployee.own_entity_employee_ids?.includes(target);
    return false;
  });
}
