/*
 * Decides whether somebody may filter requests by organisation entity, and loads the entities to
 * choose from. The same permission names serve the check, the parameters of the request and the
 * order of the combined result. The hook caches that combined list, not the service's answer by
 * permission.
 */
import { apiGet } from '@/core/http/handleApi';
import { FIVE_MINUTES, TEN_MINUTES } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';
import { useIsMultiEntityEnabled } from '../../permissions/organizationEntityParams';
import type { SessionEmployee } from '../../session/SessionEmployee';
import { useCurrentUser } from '../../session/useCurrentUser';

/** An organisation entity by which requests can be filtered. */
export type PermittedRequestEntity = { id: number; name_i18n?: string };

type EntitiesByPermission = Partial<Record<string, PermittedRequestEntity[]>>;

export const REQUEST_LIST_ENTITY_PERMISSIONS = [
  'view_employees_requests',
  'view_employees_leave_requests',
  'view_employees_attendance_requests',
] as const;

/**
 * One granted permission is enough, and a super admin needs none. An empty array of scopes counts
 * as not granted, although it is truthy; any other value counts by its truthiness.
 */
export function canFilterRequestsByOrganizationEntity(
  isMultiEntityEnabled: boolean,
  employee: Pick<SessionEmployee, 'is_super_admin' | 'permission_scopes'> | undefined,
): boolean {
  if (!isMultiEntityEnabled || !employee) return false;
  return (
    employee.is_super_admin === true ||
    REQUEST_LIST_ENTITY_PERMISSIONS.some((name) => {
      const scopes = employee.permission_scopes?.[name];
      return Array.isArray(scopes) ? scopes.length > 0 : Boolean(scopes);
    })
  );
}

/** Each entity appears once, at its first position. */
export function combinePermittedEntities(
  entities: EntitiesByPermission | null | undefined,
  permissions: readonly string[] = REQUEST_LIST_ENTITY_PERMISSIONS,
): PermittedRequestEntity[] {
  // A map keeps the order of insertion, so the order follows `permissions` and not the keys of the
  // answer. If the first permission gives entity 2 and the second gives 1 and 2, the result is 2,
  // 1.
  const found = new Map<number, PermittedRequestEntity>();
  for (const entity of permissions.flatMap((name) => entities?.[name] ?? [])) {
    if (!found.has(entity.id)) found.set(entity.id, entity);
  }
  return [...found.values()];
}

export function usePermittedRequestEntities() {
  const { isMultiEntityEnabled } = useIsMultiEntityEnabled();
  const employee = useCurrentUser();
  // Nothing is requested while the employee is unknown or the check refuses, so `data` can be
  // undefined.
  return useQuery({
    queryKey: QueryKeys.permissions.permittedRequestEntities(),
    queryFn: async () => {
      const { data } = await apiGet<{ data?: EntitiesByPermission }>(
        '/common/organization_entities/permitted_entities',
        { permissions: REQUEST_LIST_ENTITY_PERMISSIONS },
      );
      return combinePermittedEntities(data);
    },
    enabled: canFilterRequestsByOrganizationEntity(isMultiEntityEnabled, employee),
    staleTime: FIVE_MINUTES,
    gcTime: TEN_MINUTES,
  });
}
