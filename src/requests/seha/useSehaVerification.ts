import { toastFailure } from '@/components/messages/toastFailure';
import { useSehaEmployeeIdentification } from '@/data/requests/seha/sehaApi';
import type { SehaShowRequest } from '@/data/requests/seha/sehaRequestParsers';
import { normalizeSehaVerificationStatus } from '@/data/requests/seha/sehaVerificationStatus';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { getSehaBeneficiary } from './getSehaBeneficiary';
import {
  buildNotFoundStatusBanner,
  buildSehaSubmitIds,
  getSehaViewModel,
} from './sehaViewModelBuilders';

/** The content of the section, with the employee's identity for another check. */
export function useSehaVerification(request: SehaShowRequest) {
  const isSuperAdmin = useCurrentUser((user) => user?.is_super_admin) === true;
  const view = getSehaViewModel(request);
  const footer = view?.footer;
  const ids = buildSehaSubmitIds(request);
  const lookup = useSehaEmployeeIdentification(ids.employeeId, ids.leaveRequestId, !!footer);
  if (!view) return undefined;

  const beneficiary = getSehaBeneficiary(request, footer, lookup);
  const isNotFound =
    normalizeSehaVerificationStatus(request.seha_verification_status) === 'not_found';
  return {
    ...view,
    ...ids,
    // The number may have been added or removed since the check.
    banner:
      isNotFound && !beneficiary.issue
        ? buildNotFoundStatusBanner(beneficiary.number)
        : view.banner,
    /** Only super admins may start another check. */
    action: isSuperAdmin ? footer?.action : undefined,
    /** Only needed if the report can be checked again. */
    beneficiary: footer && {
      ...beneficiary,
      isLoading: lookup.isLoading,
      isRefreshing: lookup.isRefetching,
      refresh: async () => {
        const { error } = await lookup.refetch();
        if (error) toastFailure(error);
      },
    },
  };
}

export type SehaVerificationModel = NonNullable<ReturnType<typeof useSehaVerification>>;
export type ShownBeneficiary = NonNullable<SehaVerificationModel['beneficiary']>;
