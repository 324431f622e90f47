import { getPath } from '@/core/telemetry/getPath';
import { useHasPermission } from '../permissions/useHasPermission';
import { useCurrentUser } from '../session/useCurrentUser';
import { usePageView } from '../session/usePageView';
import { useEmployeeProfile } from './useEmployeeProfile';
import type { ViewedEmployee } from './ViewedEmployee';

/** What a page about somebody's person shows: the signed-in employee's, unless another one is given. */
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
    // The form starts from the profile, so it waits for it.
    isEditable:
      (managesPerson || managesPayment || mayAskForChange) &&
      !query.isLoading &&
      !query.isLoadingError,
  };
}
