import { useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';
import { api } from '@/core/http/api';
import { apiPost } from '@/core/http/handleApi';
import { sayFailure } from '@/core/http/sayFailure';
import { buildAddress } from '@/core/http/send';
import { useTranslation } from '@/i18n/useTranslation';
import { handlePayslipDownload } from './handlePayslipDownload';

/** An employee's payslips leave the client one at a time, however often and wherever it is pressed. */
function usePayslipAction(
  employeeId: number,
  act: (payslipId: number) => Promise<unknown>,
  onSuccess?: () => void,
) {
  const queryClient = useQueryClient();
  const mutationKey = ['payslips', employeeId];
  const { mutate } = useMutation({ mutationKey, mutationFn: act, onSuccess, onError: sayFailure });
  return {
    isBusy: useIsMutating({ mutationKey }) > 0,
    run: (payslipId: number) => {
      if (queryClient.isMutating({ mutationKey }) === 0) mutate(payslipId);
    },
  };
}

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
