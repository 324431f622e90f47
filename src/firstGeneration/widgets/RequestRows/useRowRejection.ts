import { useRef, useState } from 'react';
import { toastFailure } from '@/components/messages/toastFailure';
import type { BottomSheetModalRef } from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { useRejectReport } from '@/data/spend/reportWrites';
import { EXPENSE_REPORT_REQUEST_TYPE } from '@/data/spend/spendRequests';
import { useTranslation } from '@/i18n/useTranslation';
import { alerts } from '@/platform/alerts';
import type { onRejectAction } from '../../data/requests/requestsListActions';
import { clearReasons } from '../ReasonSheet/reasonDrafts';
import { getReportId } from './useRowApproval';

/** Rejects rows of a list. They share one sheet, which asks for the reason. */
export function useRowRejection(rejectRequest: typeof onRejectAction) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const sheetRef = useRef<BottomSheetModalRef>(null);
  const [item, setItem] = useState<RequestApprovalItem>();
  // The rows whose rejection is being sent. The sheet can ask about another row meanwhile.
  const [sending, setSending] = useState<readonly RequestApprovalItem['id'][]>([]);
  const asked = useRef<RequestApprovalItem['id']>(undefined);
  const dismiss = () => sheetRef.current?.dismiss();
  const reportId = getReportId(item);
  const report = useRejectReport(reportId, {
    place: 'list',
    onError: toastFailure,
  });
  const isRejecting = ({ id }: Pick<RequestApprovalItem, 'id'>) =>
    sending.includes(id) || (id === item?.id && report.isBusy);

  async function reject(comments: string) {
    const id = item?.id;
    if (!comments.trim() || !id) return alerts.alert('', t('comments_cant_be_blank'));
    // The sheet may ask about another row by now, and then stays open.
    const finish = () => {
      clearReasons(item.request?.id);
      if (asked.current === id) dismiss();
    };
    if (item.request_type === EXPENSE_REPORT_REQUEST_TYPE) {
      if (reportId) await report.mutate({ comments }, { onSuccess: finish });
      else toastFailure();
      return;
    }
    setSending((others) => [...others, id]);
    const body = { request: { comments } };
    const outcome = await dispatch(rejectRequest({ requestID: id, body }));
    setSending((others) => others.filter((other) => other !== id));
    if (outcome.meta.requestStatus === 'fulfilled') finish();
  }

  return {
    sheetRef,
    /** The request for which the sheet asks the reason. */
    requestId: item?.request?.id,
    isLoading: item !== undefined && isRejecting(item),
    isRejecting,
    ask: (row: RequestApprovalItem) => {
      asked.current = row.id;
      setItem(row);
      sheetRef.current?.present();
    },
    reject,
    dismiss,
  };
}
