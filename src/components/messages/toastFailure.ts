import { ApiFailure } from '@/core/http/ApiFailure';
import { Toast } from '@/design-system/Toast/Toast';
import { t } from '@/i18n/i18n';
import { getErrorMessage } from '@/utils/errorMessages';

/** Says a failure at the top of the screen, unless the client has said it already. */
export function toastFailure(failure?: unknown): void {
  if (failure instanceof ApiFailure && failure.isSaid) return;
  Toast.danger({ title: getErrorMessage(failure) || t('something_went_wrong_try_again') });
}
