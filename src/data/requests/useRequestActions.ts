import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useTranslation } from '@/i18n/useTranslation';
import { alerts } from '@/platform/alerts';
import { getErrorMessage } from '@/utils/errorMessages';
import type { RequestDetails } from './RequestDetails';
import { useRequestDecisions } from './useRequestDecisions';

/** Decisions of first-generation details: said in an alert, and the way back to the lists. */
export function useRequestActions(request: RequestDetails) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const params = { request_id: request.id ?? 0, employee_id: request.employee?.id ?? 0 };
  const { approve, cancel, isBusy } = useRequestDecisions(request, params, {
    onDone: ({ message }) => {
      if (message) alerts.alert('', message);
      if (navigation.isFocused())
        navigation.navigate('RequestsTabsScreen', { resetRequests: true });
    },
    onFailure: (failure) =>
      alerts.alert('', getErrorMessage(failure) || t('something_went_wrong_try_again')),
  });
  return { onApprove: approve, onCancel: cancel, loading: isBusy };
}
