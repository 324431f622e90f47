/*
 * Combines two permissions over the viewed user with facts from the profile. Managing the bank
 * also needs the payment type 'Bank'. A change request needs the profile's flag and a profile that
 * belongs to the signed-in user.
 */
import { useHasPermission } from '@/data/permissions/useHasPermission';
import type { EmployeeProfile } from '@/data/profile/EmployeeProfile';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import type { EditRights } from './personalUpdates';

export function useEditRights(userId: number, profile: EmployeeProfile): EditRights {
  const signedInId = useCurrentUser((employee) => employee?.id);
  const managesPayment = useHasPermission('manage_other_financial_information', userId);
  return {
    canManagePersonal: useHasPermission('manage_personal_and_organization_information', userId),
    canManageBank: managesPayment && profile.payment_details?.payment_type === 'Bank',
    canRequestChange: profile.can_apply_for_info_change_request === true && userId === signedInId,
  };
}
