import { useRequestDecisions } from '@/data/requests/useRequestDecisions';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';
import { getErrorMessage } from '@/utils/errorMessages';
import { useOpenRequest } from '../OpenRequestContext';

/** Decisions on the open request. What succeeds shows itself in the refreshed details. */
export function useToastedDecisions() {
  const { t } = useTranslation();
  const { details, requestParams } = useOpenRequest();
  return useRequestDecisions(details, requestParams, {
    onFailure: (failure) =>
      void Toast.danger({
        title: getErrorMessage(failure) || t('something_went_wrong_try_again'),
      }),
  });
}
