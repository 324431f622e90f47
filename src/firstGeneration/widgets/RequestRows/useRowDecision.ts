import { useIsMutating } from '@tanstack/react-query';
import { toastFailure } from '@/components/messages/toastFailure';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { toWriteFilters } from '@/core/query/runWrite';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { nameRow } from '@/data/requests/decidedNames';
import { useSentDecisions } from '@/data/requests/decisions';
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
  /** That reason was submitted, and no answer has come yet. */
  isReasonSent: boolean;
};

/** Decides on a row within its list. */
export function useRowDecision(
  item: RequestApprovalItem,
  { approveRequest, askReason, isReasonSent }: Settings,
) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const reportId = getReportId(item);
  const report = useApproveReport(reportId, { place: 'list', onError: toastFailure });
  const { check, isChecking, isRejectChecked } = useRowCheck(item);
  // Not the row's own state: the list may be loaded again before the answer comes.
  const isSending = useIsMutating(toWriteFilters(['decide', nameRow(item)])) > 0;
  const sent = useSentDecisions((decisions) => decisions[nameRow(item)]);
  const isRejecting =
    isReasonSent || isRejectChecked || (sent !== undefined && sent !== 'approved');
  const isBusy = isRejecting || isChecking || isSending || report.isBusy;

  async function approve() {
    if (!(await check())) return;
    if (item.request_type === EXPENSE_REPORT_REQUEST_TYPE) {
      if (reportId) await report.mutate();
      else toastFailure();
      return;
    }
    await dispatch(approveRequest({ requestID: item.id ?? '' }));
  }

  async function reject() {
    // Somebody may have opened another screen during the check.
    if ((await check('reject')) && navigation.isFocused()) askReason();
  }
  return { approve, reject, isBusy, isRejecting, isApproving: isBusy && !isRejecting };
}
