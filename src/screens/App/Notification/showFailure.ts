import { showToast } from '@/components/messages/ToastAlert/toasts';
import type { Translate } from '@/i18n/i18n';
import { getErrorMessage } from '@/utils/errorMessages';

/** Says in passing that something was not taken. */
export function showFailure(failure: unknown, t: Translate): void {
  const text1 = getErrorMessage(failure, t('label.404_title'));
  showToast({ type: 'error', text1, position: 'bottom' });
}
