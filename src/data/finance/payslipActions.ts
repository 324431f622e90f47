import { api } from '@/core/http/api';
import { apiPost } from '@/core/http/handleApi';
import { buildAddress } from '@/core/http/send';
import { useWrite } from '@/core/query/useWrite';
import { t } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { alerts } from '@/platform/alerts';
import { handlePayslipDownload } from './handlePayslipDownload';

/** Whose payslip, and which. */
type Payslip = { employeeId: number; payslipId: number };

/** Of one payslip either a download or an e-mail is under way; others don't wait for it. */
const usePayslipAction = <Answer>(
  { employeeId, payslipId }: Payslip,
  send: () => Promise<Answer>,
  onSuccess?: (answer: Answer) => void,
) =>
  useWrite(
    { name: ['payslip', employeeId, payslipId], isRepeatable: true, send, changes: [] },
    { onSuccess },
  );

type SendingAnswer = { message?: string; error?: string };

/** Saves a payslip as a PDF in the language of the client, and says how that went. */
export function usePayslipDownload(payslip: Payslip) {
  const { locale } = useTranslation();
  const { employeeId, payslipId } = payslip;
  return usePayslipAction(payslip, () =>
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
export const useSendPayslipsByEmail = (payslip: Payslip, onSent?: () => void) =>
  usePayslipAction(
    payslip,
    () =>
      apiPost<SendingAnswer>(`/employees/${payslip.employeeId}/payslip_requests`, {
        payroll_id: payslip.payslipId,
      }),
    (answer) => {
      const { message, error } = answer;
      alerts.alert('', message || error || t('Done'));
      if (message || !error) onSent?.();
    },
  );
