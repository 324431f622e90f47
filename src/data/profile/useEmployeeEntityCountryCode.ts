import { useHasPermission } from '../permissions/useHasPermission';
import { useEmployeeTabQuery } from './useEmployeeProfile';

/**
 * The country of the legal entity that employs somebody. Undefined when the viewer may not see
 * their profile.
 */
export function useEmployeeEntityCountryCode(employeeId: number | undefined, enabled = true) {
  const seesPerson = useHasPermission('view_personal_and_organization_information', employeeId);
  const { data } = useEmployeeTabQuery(employeeId, 'personal_and_organization', {
    enabled: enabled && seesPerson,
  });
  return data?.entity_country_code;
}
