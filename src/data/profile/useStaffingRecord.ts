/*
 * Chooses an employee, reports the page view, loads the profile and turns it into rows of label
 * and value. The page view, the profile query and the permission check get the same id, so they
 * concern one person. The rows are built on each render, also during loading, so `profile` must be
 * an object even then.
 */
import { getPath } from '@/core/telemetry/getPath';
import type { TranslationKey } from '@/i18n/i18n';
import { longTextHandler } from '@/utils/texts';
import { useHasPermission } from '../permissions/useHasPermission';
import { useCurrentUser } from '../session/useCurrentUser';
import { usePageView } from '../session/usePageView';
import type { EmployeeProfile } from './EmployeeProfile';
import { useEmployeeProfile } from './useEmployeeProfile';
import type { ViewedEmployee } from './ViewedEmployee';

/**
 * A missing job title or department gives undefined through `?.`, but its row stays in the list,
 * so there are eight rows in this order for every profile.
 */
const getRows = (profile: EmployeeProfile): [TranslationKey, string | null | undefined][] => [
  ['joiningDate', profile.joining_date],
  ['job_title', profile.job_title?.name_i18n],
  ['employment_type', profile.employment_type?.name_i18n],
  ['department', profile.department?.name_i18n],
  ['business_unit', profile.business_unit?.name_i18n],
  ['location', profile.location?.address_i18n],
  ['grade', profile.grade?.name_i18n],
  ['line_manager', longTextHandler(profile.line_manager?.name_i18n)],
];

/**
 * Data for the page with an employee's position in the company: the given employee's, or else the
 * signed-in one's.
 */
export function useStaffingRecord(given: ViewedEmployee | undefined) {
  const signedIn = useCurrentUser();
  const user = given ?? signedIn;
  usePageView('OrganizationScreen', getPath.OrganizationScreen, user?.id);
  // Whatever isn't the profile stays together as `query`, whose loading flags also decide on
  // `isEditable` below.
  const { profile, ...query } = useEmployeeProfile(user?.id);
  const isManaged = useHasPermission('manage_personal_and_organization_information', user?.id);
  return {
    user,
    rows: getRows(profile),
    query,
    isEditable: isManaged && !query.isLoading && !query.isLoadingError,
  };
}
