import { api } from '@/core/http/api';
import { apiPost } from '@/core/http/handleApi';
import { buildAddress } from '@/core/http/send';
import { useWrite } from '@/core/query/useWrite';
import { t } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { alerts } from '@/platform/alerts';
import { handlePayslipDownload } from './handlePayslipDownload';

/**
 * Downloads and e-mails of one employee's payslips share a write name, so only one runs at a time.
 */
const usePayslipAction = <Answer>(
  employeeId: number,
  send: (payslipId: number) => Promise<Answer>,
  onSuccess?: (answer: Answer) => void,
) => useWrite({ name: ['payslips', employeeId], isRepeatable: true, send }, { onSuccess });

type SendingAnswer = { message?: string; error?: string };

/** Saves a payslip as a PDF in the language of the client, and says how that went. */
export function usePayslipDownload(employeeId: number) {
  const { locale } = useTranslation();
  return usePayslipAction(employeeId, (payslipId) =>
    handlePayslipDownload(
      buildAddress({
        baseURL: api.defaults.baseURL,
        url: `/finance/employees/${employeeId}/payslips/${payslipId}.pdf`,
        params: { locale },
      }),
      payslipId,
    ),
  );
}

/**
 * Has a payslip sent to the employee's own address. The service may take the call and still say that
 * it sent nothing.
 */
export const useSendPayslipsByEmail = (employeeId: number, onSent?: () => void) =>
  usePayslipAction(
    employeeId,
    (payslipId) =>
      apiPost<SendingAnswer>(`/employees/${employeeId}/payslip_requests`, {
        payroll_id: payslipId,
      }),
    (answer) => {
      const { message, error } = answer;
      alerts.alert('', message || error || t('Done'));
      if (message || !error) onSent?.();
    },
  );
