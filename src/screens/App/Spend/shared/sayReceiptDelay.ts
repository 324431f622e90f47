import { Toast } from '@/design-system/Toast/Toast';
import { t } from '@/i18n/i18n';

/** The service has read nothing from the photo yet, or has not got it: the form can be filled by hand. */
export function sayReceiptDelay(): void {
  const texts = 'spend.expanse_claim.create_expanse_claim.toast';
  Toast.warning({
    title: t(`${texts}.receipt_delay`),
    description: t(`${texts}.extract_receipt_error.description`),
  });
}
