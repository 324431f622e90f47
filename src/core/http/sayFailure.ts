import { t } from '@/i18n/i18n';
import { alerts } from '@/platform/alerts';
import { getErrorMessage } from '@/utils/errorMessages';
import { takeUnsaid } from './ApiFailure';

/** Shows a failure in an alert, unless it has been shown before. */
export function sayFailure(failure: unknown, title = t('error')): void {
  if (!takeUnsaid(failure)) return;
  alerts.alert(title, getErrorMessage(failure) || t('something_went_wrong_try_again'));
}
