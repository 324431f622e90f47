import { toastFailure } from '@/components/messages/toastFailure';
import { getSehaBeneficiary } from '@/data/requests/seha/getSehaBeneficiary';
import { canSendSehaId, getSehaViewModel } from '@/data/requests/seha/getSehaViewModel';
import type { SehaShowRequest } from '@/data/requests/seha/parseSehaShowRequest';
import { useSehaEmployeeIdentification } from '@/data/requests/seha/sehaApi';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useTranslation } from '@/i18n/useTranslation';

/** What the section says, and the identity on which another check depends. */
export function useSehaVerification(request: SehaShowRequest) {
  const { t } = useTranslation();
  const isSuperAdmin = useCurrentUser((user) => user?.is_super_admin) === true;
  const lookup = useSehaEmployeeIdentification(request, canSendSehaId(request.status));
  const beneficiary = getSehaBeneficiary(request, lookup, t);
  const { action, ...view } = getSehaViewModel(request, beneficiary.number, t);

  return {
    ...view,
    action: isSuperAdmin ? action : undefined,
    /** Nothing depends on it once the check has ended, or while it runs. */
    beneficiary: action && {
      ...beneficiary,
      isLoading: lookup.isLoading && !beneficiary.number,
      isRefreshing: lookup.isRefetching,
      refresh: async () => {
        const { error } = await lookup.refetch();
        if (error) toastFailure(error);
      },
    },
  };
}

export type SehaVerificationModel = ReturnType<typeof useSehaVerification>;
export type ShownBeneficiary = NonNullable<SehaVerificationModel['beneficiary']>;
