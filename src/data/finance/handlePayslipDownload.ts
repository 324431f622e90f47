import { getStorage } from '@/core/storage/getStorage';
import { t } from '@/i18n/i18n';
import { alerts } from '@/platform/alerts';
import { files } from '@/platform/files';

/**
 * Offers a payslip to the system's save dialog and says how it ended; closing the dialog needs no
 * words. The token goes along, so the address must be the service's own.
 */
export async function handlePayslipDownload(
  address: string,
  payslipId: number | string,
): Promise<void> {
  const { accessToken = '', slug = '' } = getStorage();
  try {
    const result = await files.download(address, {
      fileName: `payslip_${payslipId}.pdf`,
      mimeType: 'application/pdf',
      headers: { 'Access-Token': accessToken, slug },
    });
    if (result === 'saved') alerts.alert('', t('file_downloaded_successfully'));
  } catch {
    alerts.alert('', t('something_went_wrong'));
  }
}
