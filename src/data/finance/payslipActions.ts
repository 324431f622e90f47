import { api } from '@/core/http/api';
import { apiPost } from '@/core/http/handleApi';
import { buildAddress } from '@/core/http/send';
import { useWrite } from '@/core/query/useWrite';
import { t } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { alerts } from '@/platform/alerts';
import { handlePayslipDownload } from './handlePayslipDownload';

type Payslip = { employeeId: number; payslipId: number };

/**
 * Each payslip is either downloaded or e-mailed at a time. Different payslips don't wait for each
 * other.
 */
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

/** Saves a payslip as a PDF in the app's language, and shows the result. */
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
 * E-mails a payslip to the employee. Even a successful response may report in `error` that nothing
 * was sent.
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
