import { showReviewPopup } from '@/core/device/showReviewPopup';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useActivateEWAWithOtp, useCreateEwaRequest } from '@/data/wageAccess/ewaApi';
import { useEwaStore } from '@/data/wageAccess/useEwaStore';
import { Toast } from '@/design-system/Toast/Toast';
import { t } from '@/i18n/i18n';

/**
 * Sends the code to confirm a request for wages or to activate wage access, and then opens the
 * screen that shows the result. Errors are alerts: they are closed before the next try, while a
 * toast might still be shown above the next screen.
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
