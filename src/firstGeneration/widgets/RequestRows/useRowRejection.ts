import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { toastFailure } from '@/components/messages/toastFailure';
import type { BottomSheetModalRef } from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { ALWAYS_STALE } from '@/core/query/freshness';
import { useNextVisits } from '@/core/query/visits';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { refreshOutdatedLists } from '@/data/requests/lists/refreshRequestLists';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { getRequestDetailsQueryOptions } from '@/data/requests/requestQueries';
import { useRejectReport } from '@/data/spend/reportWrites';
import { EXPENSE_REPORT_REQUEST_TYPE } from '@/data/spend/spendRequests';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';
import { alerts } from '@/platform/alerts';
import type { onRejectAction } from '../../data/requests/requestsListActions';
import { clearReasons } from '../ReasonSheet/reasonDrafts';
import { getReportId } from './useRowDecision';

/** Rejects rows of a list. They share one sheet, which asks for the reason. */
export function useRowRejection(rejectRequest: typeof onRejectAction) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const sheetRef = useRef<BottomSheetModalRef>(null);
  const [item, setItem] = useState<RequestApprovalItem>();
  // The rows whose rejection is being sent. The sheet can ask about another row meanwhile.
  const [sending, setSending] = useState<readonly RequestApprovalItem['id'][]>([]);
  const asked = useRef<RequestApprovalItem['id']>(undefined);
  const isOpen = useRef(false);
  const queryClient = useQueryClient();
  const dismiss = () => sheetRef.current?.dismiss();
  const reportId = getReportId(item);
  const report = useRejectReport(reportId, {
    place: 'list',
    onError: toastFailure,
  });
  const isRejecting = ({ id }: Pick<RequestApprovalItem, 'id'>) =>
    sending.includes(id) || (id === item?.id && report.isBusy);

  /** Closes the sheet if the request no longer waits for the viewer. */
  async function checkAgain({ id, request, request_type, employee }: RequestApprovalItem) {
    const params = { request_id: request?.id ?? 0, employee_id: employee?.id ?? 0 };
    const query = getRequestDetailsQueryOptions(params, request_type);
    const details = await queryClient
      .fetchQuery({ ...query, staleTime: ALWAYS_STALE })
      .catch(() => undefined);
    const isStillAsked = isOpen.current && asked.current === id;
    if (!isStillAsked || details?.can_take_action !== false) return;
    Toast.info({ description: t('label.request_not_waiting') });
    void refreshOutdatedLists(queryClient, details);
    dismiss();
  }
  useNextVisits(() => {
    if (isOpen.current && item && !reportId && !isRejecting(item)) void checkAgain(item);
  });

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
