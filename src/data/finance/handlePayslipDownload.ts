import { getStorage } from '@/core/storage/getStorage';
import { t } from '@/i18n/i18n';
import { alerts } from '@/platform/alerts';
import { files } from '@/platform/files';

/**
 * Downloads a payslip, opens the system's save dialog and shows the result, unless the person
 * closes the dialog. The request contains the access token, so `address` has to belong to the
 * service.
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
