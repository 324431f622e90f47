import { ApiFailure, takeUnsaid } from '@/core/http/ApiFailure';
import { Toast, type ToastOptions } from '@/design-system/Toast/Toast';
import { t } from '@/i18n/i18n';
import { getErrorMessage } from '@/utils/errorMessages';

/**
 * Shows an error in a toast, unless it has been shown before. `title` is the text for an error that
 * has none from the service.
 */
export function toastFailure(
  failure?: unknown,
  { title = t('something_went_wrong_try_again'), ...more }: Partial<ToastOptions> = {},
): void {
  if (!takeUnsaid(failure)) return;
  const about = failure instanceof ApiFailure ? failure.write : undefined;
  Toast.danger({ about, ...more, description: getErrorMessage(failure) || title });
}
