import { useAppSelector } from '@/core/store/useAppSelector';
import { useCurrentUser } from '../session/useCurrentUser';
import {
  findOrganizationEntityIdForEmployee,
  getOrganizationEntityParams,
  selectIsMultiEntityEnabled,
} from './organizationEntities';
import { useGetEmployeesByOrganizationEntity } from './permissionScopeMaps';

type Member = { id?: number | string } & Parameters<typeof getOrganizationEntityParams>[0];

export function useIsMultiEntityEnabled() {
  return {
    isMultiEntityEnabled: useAppSelector(selectIsMultiEntityEnabled),
    mainOrganizationEntityId: useCurrentUser(
      (employee) => employee?.organization?.main_organization_entity_id,
    ),
  };
}

/**
 * The organisation entity that requests about an employee have to contain. They wait until it is
 * ready, because the employee's record doesn't always contain it.
 */
export function useEmployeeOrganizationEntityParams(employee: Member | null | undefined) {
  const { isMultiEntityEnabled } = useIsMultiEntityEnabled();
  const { data, isPending } = useGetEmployeesByOrganizationEntity();
  const own = getOrganizationEntityParams(employee);
  const id = employee?.id;
  const isLookedUp = isMultiEntityEnabled && !own.organization_entity_id && !!id;
  const found = isLookedUp
    ? findOrganizationEntityIdForEmployee(data?.employees_by_organization_entity, id)
    : undefined;
  return {
    organizationEntityParams: found ? { organization_entity_id: found } : own,
    isOrganizationEntityReady: !isLookedUp || !isPending,
  };
}

/**
 * The organisation entity by which lists are filtered; undefined in a company without several
 * entities.
 */
export function useOrganizationEntityListFilterId(employee: Member | null | undefined) {
  const { isMultiEntityEnabled } = useIsMultiEntityEnabled();
  const { organizationEntityParams, isOrganizationEntityReady } =
    useEmployeeOrganizationEntityParams(employee);
  return {
    organizationEntityId: isMultiEntityEnabled
      ? organizationEntityParams.organization_entity_id
      : undefined,
    isOrganizationEntityReady,
  };
}
