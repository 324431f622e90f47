import { t } from '@/i18n/i18n';
import { alerts } from '@/platform/alerts';
import { getErrorMessage } from '@/utils/errorMessages';
import { ApiFailure } from './ApiFailure';

/** Says a failure in an alert, unless the client has said it already. */
export function sayFailure(failure: unknown): void {
  if (failure instanceof ApiFailure && failure.isSaid) return;
  alerts.alert(t('error'), getErrorMessage(failure) || t('something_went_wrong_try_again'));
}
