import { useRef, useState } from 'react';
import { toastFailure } from '@/components/messages/toastFailure';
import type { BottomSheetModalRef } from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import type { onRejectAction } from '@/data/requests/lists/requestsListActions';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { useRejectReport } from '@/data/spend/reportWrites';
import { EXPENSE_REPORT_REQUEST_TYPE } from '@/data/spend/spendRequests';
import { useTranslation } from '@/i18n/useTranslation';
import { alerts } from '@/platform/alerts';
import { getReportId } from './useRowApproval';

/** Rejects rows of a list, each with a reason out of the one sheet that they share. */
export function useRowRejection(rejectRequest: typeof onRejectAction) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const sheetRef = useRef<BottomSheetModalRef>(null);
  const [item, setItem] = useState<RequestApprovalItem>();
  const [isSending, setIsSending] = useState(false);
  const dismiss = () => sheetRef.current?.dismiss();
  const reportId = getReportId(item);
  const report = useRejectReport(reportId, {
    place: 'list',
    onSuccess: dismiss,
    onError: toastFailure,
  });

  async function reject(comments: string) {
    if (!comments || !item?.id) return alerts.alert('', t('comments_cant_be_blank'));
    if (item.request_type === EXPENSE_REPORT_REQUEST_TYPE) {
      if (reportId) await report.mutate({ comments });
      else toastFailure();
      return;
    }
    setIsSending(true);
    const body = { request: { comments } };
    const outcome = await dispatch(rejectRequest({ requestID: item.id, body }));
    setIsSending(false);
    if (outcome.meta.requestStatus === 'fulfilled') dismiss();
  }

  return {
    sheetRef,
    /** Whose reason is asked for. */
    item,
    isLoading: isSending || report.isBusy,
    ask: (row: RequestApprovalItem) => {
      setItem(row);
      sheetRef.current?.present();
    },
    reject,
    dismiss,
  };
}
