import { showReviewPopup } from '@/core/device/showReviewPopup';
import { endForms } from '@/core/navigation/openForms';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useFormExit } from '@/core/navigation/useFormExit';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useActivateEWAWithOtp, useCreateEwaRequest } from '@/data/wageAccess/ewaApi';
import { useEwaStore, WAGE_DRAFT } from '@/data/wageAccess/useEwaStore';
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
    draft: WAGE_DRAFT,
    onSuccess: () => {
      // The form with the amount is still open below.
      endForms(WAGE_DRAFT);
      leave(() => {
        navigation.navigate('RequestsTabsScreen', { resetRequests: true });
        void showReviewPopup();
      });
    },
  });
  const activation = useActivateEWAWithOtp({
    onSuccess: () => {
      Toast.success({ description: t('label.earned_salary_activated') });
      leave(() => navigation.navigate('HomeScreen'));
    },
  });

  const isBusy = request.isBusy || activation.isBusy;
  const leave = useFormExit(isBusy);

  function verify(otp: string) {
    if (verifyEwaFromSubmission) void request.mutate({ otp });
    else if (verifyEwaFromAbsher) void activation.mutate({ otp });
  }

  return { verify, isBusy };
}
