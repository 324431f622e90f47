import { api } from '@/core/http/api';
import { apiPost } from '@/core/http/handleApi';
import { buildAddress } from '@/core/http/send';
import { useWrite } from '@/core/query/useWrite';
import { useTranslation } from '@/i18n/useTranslation';
import { handlePayslipDownload } from './handlePayslipDownload';

/** An employee's payslips leave the client one at a time, however often and wherever it is pressed. */
const usePayslipAction = (
  employeeId: number,
  send: (payslipId: number) => Promise<unknown>,
  onSuccess?: () => void,
) => useWrite({ name: ['payslips', employeeId], send }, { onSuccess });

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

/** Has a payslip sent to the employee's own address. */
export const useSendPayslipsByEmail = (employeeId: number, onSent: () => void) =>
  usePayslipAction(
    employeeId,
    (payslipId) => apiPost(`/employees/${employeeId}/payslip_requests`, { payroll_id: payslipId }),
    onSent,
  );
