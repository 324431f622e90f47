import { useState } from 'react';
import { toastFailure } from '@/components/messages/toastFailure';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { useApproveReport } from '@/data/spend/reportWrites';
import { EXPENSE_REPORT_REQUEST_TYPE } from '@/data/spend/spendRequests';
import { useRowCheck } from '@/requests/lists/useRowCheck';
import type { onApproveAction } from '../../data/requests/requestsListActions';

/**
 * The id under which the spend service decides on an expense report. Without it the row can't be
 * decided.
 */
export const getReportId = (item: RequestApprovalItem | undefined): string =>
  item?.request_type === EXPENSE_REPORT_REQUEST_TYPE
    ? String(item.request?.association_id ?? '')
    : '';

type Settings = {
  approveRequest: typeof onApproveAction;
  /** Asks for the reason of a rejection. */
  askReason: () => void;
};

/** Decides on a row within its list. */
export function useRowDecision(item: RequestApprovalItem, { approveRequest, askReason }: Settings) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const reportId = getReportId(item);
  const report = useApproveReport(reportId, { place: 'list', onError: toastFailure });
  const { check, isChecking, isRejectChecked } = useRowCheck(item);
  const [isSending, setIsSending] = useState(false);

  async function approve() {
    if (!(await check())) return;
    if (item.request_type === EXPENSE_REPORT_REQUEST_TYPE) {
      if (reportId) await report.mutate();
      else toastFailure();
      return;
    }
    setIsSending(true);
    await dispatch(approveRequest({ requestID: item.id ?? '' }));
    setIsSending(false);
  }

  async function reject() {
    // Somebody may have opened another screen during the check.
    if ((await check('reject')) && navigation.isFocused()) askReason();
  }
  return {
    approve,
    reject,
    isBusy: isChecking || isSending || report.isBusy,
    isRejectChecked,
  };
}
