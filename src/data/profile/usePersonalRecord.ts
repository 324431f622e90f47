import { getPath } from '@/core/telemetry/getPath';
import { useHasPermission } from '../permissions/useHasPermission';
import { useCurrentUser } from '../session/useCurrentUser';
import { usePageView } from '../session/usePageView';
import { useEmployeeProfile } from './useEmployeeProfile';
import type { ViewedEmployee } from './ViewedEmployee';

/**
 * Data for the page with personal information: about the given employee, or else the signed-in one.
 */
export function usePersonalRecord(given: ViewedEmployee | undefined) {
  const signedIn = useCurrentUser();
  const user = given ?? signedIn;
  usePageView('PersonalScreen', getPath.PersonalScreen, user?.id);
  const { profile, ...query } = useEmployeeProfile(user?.id);
  const managesPerson = useHasPermission('manage_personal_and_organization_information', user?.id);
  const managesPayment = useHasPermission('manage_other_financial_information', user?.id);
  const mayAskForChange = profile.can_apply_for_info_change_request && user?.id === signedIn?.id;
  return {
    user,
    profile,
    query,
    // The form is filled from the profile, so it can't be opened before the profile has loaded.
    isEditable:
      (managesPerson || managesPayment || mayAskForChange) &&
      !query.isLoading &&
      !query.isLoadingError,
  };
}
