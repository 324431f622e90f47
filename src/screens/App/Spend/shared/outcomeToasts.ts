/*
 * Shows the outcome of a write as a toast: a success only if the service sent a message, a failure
 * with a general text to fall back on.
 */
import type { SpendAnswer } from '@/data/spend/callSpend';
import { Toast } from '@/design-system/Toast/Toast';
import { t } from '@/i18n/i18n';
import { getErrorMessage } from '@/utils/errorMessages';

/** Says what the service says of a write. */
export function sayDone({ message }: SpendAnswer): void {
  if (message) Toast.success({ title: message });
}

export const sayFailure = (failure?: unknown) =>
  void Toast.danger({ title: getErrorMessage(failure, t('something_went_wrong_try_again')) });
