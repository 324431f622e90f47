import { useQueryClient } from '@tanstack/react-query';
import { showToast } from '@/components/messages/ToastAlert/toasts';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useTranslation } from '@/i18n/useTranslation';
import { getErrorMessage } from '@/utils/errorMessages';

/** Loads anew whatever the screen shows; what it showed before stays when that fails. */
export function useAttendanceRefresh(): () => Promise<void> {
  const queryClient = useQueryClient();
  const { t } = useTranslation();
  return async () => {
    const shown = { queryKey: QueryKeys.attendance.all(), type: 'active' } as const;
    try {
      await queryClient.refetchQueries(shown, { throwOnError: true });
    } catch (failure) {
      const text1 = getErrorMessage(failure, t('something_went_wrong_try_again'));
      showToast({ type: 'error', text1, position: 'bottom' });
    }
  };
}
