import { showReviewPopup } from '@/core/device/showReviewPopup';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useActivateEWAWithOtp, useCreateEwaRequest } from '@/data/wageAccess/ewaApi';
import { useEwaStore } from '@/data/wageAccess/useEwaStore';
import { Toast } from '@/design-system/Toast/Toast';
import { t } from '@/i18n/i18n';

/**
 * Hands the code to what waits for it, and leads to where its effect is seen. A refusal is an alert: it
 * is gone before the next code, and never stands above the request that came of it.
 */
export function useWageVerification() {
  const navigation = useAppNavigation();
  const employeeId = useCurrentUser((user) => user?.id) ?? 0;
  const { verifyEwaFromSubmission, verifyEwaFromAbsher, ewaPayloadInfo } = useEwaStore();
  const request = useCreateEwaRequest(employeeId, ewaPayloadInfo.requestId, {
    onSuccess: () => {
      if (!navigation.isFocused()) return;
      navigation.navigate('RequestsTabsScreen', { resetRequests: true });
      void showReviewPopup();
    },
  });
  const activation = useActivateEWAWithOtp({
    onSuccess: () => {
      Toast.success({ description: t('label.earned_salary_activated') });
      if (navigation.isFocused()) navigation.navigate('HomeScreen');
    },
  });

  function verify(otp: string) {
    if (verifyEwaFromSubmission) void request.mutate({ otp });
    else if (verifyEwaFromAbsher) void activation.mutate({ otp });
  }

  return { verify, isBusy: request.isBusy || activation.isBusy };
}
