import { useQueryClient } from '@tanstack/react-query';
import { toastFailure } from '@/components/messages/toastFailure';
import { showReviewPopup } from '@/core/device/showReviewPopup';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getUser } from '@/data/session/getUser';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useActivateEWAWithOtp, useCreateEwaRequest } from '@/data/wageAccess/ewaApi';
import { useEwaStore } from '@/data/wageAccess/useEwaStore';
import { Toast } from '@/design-system/Toast/Toast';
import { t } from '@/i18n/i18n';

/** Hands the code to what waits for it, and leads to where its effect is seen. */
export function useWageVerification(onRefused: () => void) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const queryClient = useQueryClient();
  const employeeId = useCurrentUser((user) => user?.id) ?? 0;
  const { verifyEwaFromSubmission, verifyEwaFromAbsher, ewaPayloadInfo } = useEwaStore();
  const request = useCreateEwaRequest(employeeId, ewaPayloadInfo.requestId);
  const activation = useActivateEWAWithOtp();

  async function confirmRequest(otp: string) {
    await request.mutateAsync({ otp });
    void queryClient.invalidateQueries({ queryKey: QueryKeys.ewa.all() });
    if (!navigation.isFocused()) return;
    navigation.navigate('RequestsTabsScreen', { resetRequests: true });
    void showReviewPopup();
  }

  async function confirmActivation(otp: string) {
    await activation.mutateAsync({ otp });
    void dispatch(getUser());
    Toast.success({ title: t('label.earned_salary_activated') });
    if (navigation.isFocused()) navigation.navigate('HomeScreen');
  }

  async function verify(otp: string) {
    try {
      if (verifyEwaFromSubmission) await confirmRequest(otp);
      else if (verifyEwaFromAbsher) await confirmActivation(otp);
    } catch (failure) {
      toastFailure(failure);
      onRefused();
    }
  }

  return { verify, isBusy: request.isPending || activation.isPending };
}
