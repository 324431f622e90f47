import { handleApi } from '@/core/http/handleApi';
import { FIVE_MINUTES, TEN_MINUTES } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';
import { useAppSelector } from '@/core/store/useAppSelector';
import type { EmployeesById } from './hasPermissionV2';
import { selectIsMultiEntityEnabled } from './organizationEntities';

const FRESHNESS = { staleTime: FIVE_MINUTES, gcTime: TEN_MINUTES };

type GroupMap = { employees_by_group?: EmployeesById };
type EntityMap = {
  multi_entity_enabled?: boolean;
  employees_by_organization_entity?: EmployeesById;
};

/** Without a map the other scopes still work, so a refusal must not close the screen. */
const lookUp = <Answer>(url: string) => handleApi<Answer>({ url, method: 'GET', isUnasked: true });

export const useGetPermissionGroupMap = () =>
  useQuery({
    ...FRESHNESS,
    queryKey: QueryKeys.permissions.employeeByGroupIdMap(),
    queryFn: async () => {
      // For some companies, the groups are beside `data` instead of in it.
      const answer = await lookUp<GroupMap & { data?: GroupMap }>(
        '/common/groups/employees_by_group',
      );
      return answer.data ?? answer;
    },
  });

export function useGetEmployeesByOrganizationEntity() {
  const isMultiEntityEnabled = useAppSelector(selectIsMultiEntityEnabled);
  return useQuery({
    ...FRESHNESS,
    queryKey: QueryKeys.permissions.employeeByOrganizationEntityMap(),
    queryFn: async () => {
      const { data } = await lookUp<{ data?: EntityMap }>(
        '/common/organization_entities/employees_by_organization_entity',
      );
      return data ?? {};
    },
    enabled: isMultiEntityEnabled,
  });
}

/** The two maps to which some permission scopes refer. Each is undefined until it has loaded. */
export function usePermissionScopeMaps() {
  const { data: groups } = useGetPermissionGroupMap();
  const { data: entities } = useGetEmployeesByOrganizationEntity();
  return {
    employeesByGroup: groups?.employees_by_group,
    employeesByOrganizationEntity: entities?.employees_by_organization_entity,
  };
}
