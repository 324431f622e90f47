import { Toast } from '@/design-system/Toast/Toast';
import { t } from '@/i18n/i18n';

/**
 * Shown when the receipt hasn't been read yet or wasn't uploaded, so that the form has to be filled
 * in by hand.
 */
export function sayReceiptDelay(): void {
  const texts = 'spend.expanse_claim.create_expanse_claim.toast';
  Toast.warning({
    title: t(`${texts}.receipt_delay`),
    description: t(`${texts}.extract_receipt_error.description`),
  });
}
