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

/** What the section says, and the identity on which another check depends. */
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
    // The number may have been added or taken away since the check.
    banner:
      isNotFound && !beneficiary.issue
        ? buildNotFoundStatusBanner(beneficiary.number)
        : view.banner,
    /** Only super admins may have it checked again. */
    action: isSuperAdmin ? footer?.action : undefined,
    /** Only while the report can be checked again: otherwise nobody needs the identity. */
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
