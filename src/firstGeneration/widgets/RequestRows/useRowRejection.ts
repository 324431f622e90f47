import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { toastFailure } from '@/components/messages/toastFailure';
import type { BottomSheetModalRef } from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { useNextVisits } from '@/core/query/visits';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { checkRow } from '@/data/requests/lists/checkRow';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useRejectReport } from '@/data/spend/reportWrites';
import { EXPENSE_REPORT_REQUEST_TYPE } from '@/data/spend/spendRequests';
import { useTranslation } from '@/i18n/useTranslation';
import { alerts } from '@/platform/alerts';
import { useChangeCheck } from '@/requests/workflow/useChangeCheck';
import type { onRejectAction } from '../../data/requests/requestsListActions';
import { clearReasons } from '../ReasonSheet/reasonDrafts';
import { getReportId } from './useRowDecision';

/** Rejects rows of a list. They share one sheet, which asks for the reason. */
export function useRowRejection(rejectRequest: typeof onRejectAction) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const sheetRef = useRef<BottomSheetModalRef>(null);
  const [item, setItem] = useState<RequestApprovalItem>();
  // The rows whose rejection is being checked or sent. The sheet can ask about another row meanwhile.
  const [sending, setSending] = useState<readonly RequestApprovalItem['id'][]>([]);
  const asked = useRef<RequestApprovalItem['id']>(undefined);
  const isOpen = useRef(false);
  const queryClient = useQueryClient();
  const userId = useCurrentUser((user) => user?.id);
  const dismiss = () => sheetRef.current?.dismiss();
  const reportId = getReportId(item);
  const report = useRejectReport(reportId, {
    place: 'list',
    onError: toastFailure,
  });
  // A report that was sent again is a new request, but the typed reason still belongs to it.
  const reasonId = reportId ? `report ${reportId}` : item?.request?.id;
  const isReasonSent = ({ id }: Pick<RequestApprovalItem, 'id'>) => sending.includes(id);

  // The row is checked again at each visit and before the reason is sent. After a change the sheet
  // closes, and the reason is kept for the next attempt.
  const { check, isChecking } = useChangeCheck(
    async () => !item || checkRow(queryClient, item, { userId }),
    () => {
      if (asked.current === item?.id) dismiss();
    },
  );
  useNextVisits(() => {
    if (isOpen.current && item && !isReasonSent(item)) void check();
  });

  async function reject(comments: string) {
    const id = item?.id;
    if (!comments.trim() || !id) return alerts.alert('', t('comments_cant_be_blank'));
    setSending((others) => [...others, id]);
    await send(item, id, comments);
    setSending((others) => others.filter((other) => other !== id));
  }

  async function send(row: RequestApprovalItem, id: number, comments: string) {
    if (!(await check())) return;
    // The sheet may ask about another row by now, and then stays open.
    const finish = () => {
      clearReasons(reasonId);
      if (asked.current === id) dismiss();
    };
    if (row.request_type === EXPENSE_REPORT_REQUEST_TYPE) {
      if (reportId) await report.mutate({ comments }, { onSuccess: finish });
      else toastFailure();
      return;
    }
    const body = { request: { comments } };
    const outcome = await dispatch(rejectRequest({ requestID: id, body }));
    if (outcome.meta.requestStatus === 'fulfilled') finish();
  }

  return {
    sheetRef,
    /** Identifies the request for which the sheet asks the reason. */
    requestId: reasonId,
    isLoading: item !== undefined && (isChecking || isReasonSent(item) || report.isBusy),
    /** Whether a row's reason was submitted, and no answer has come yet. */
    isReasonSent,
    ask: (row: RequestApprovalItem) => {
      asked.current = row.id;
      isOpen.current = true;
      setItem(row);
      sheetRef.current?.present();
    },
    reject,
    dismiss,
    onDismiss: () => {
      isOpen.current = false;
    },
  };
}
