/*
 * Connects the message sheet to the write that reminds a report's reviewers. The outcome of
 * `mutate` goes back to the sheet, which then clears its draft, while the callbacks here close the
 * sheet and tell the user.
 */
import { toastFailure } from '@/components/messages/toastFailure';
import { useSendApprovalReminder } from '@/data/spend/reportWrites';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import { useTranslation } from '@/i18n/useTranslation';
import { ReportMessageSheet } from './ReportMessageSheet';
import { sayDone } from './shared/sayDone';

type Props = { report: ExpenseReportRecord; isVisible: boolean; onClose: () => void };

/** Sheet for a reminder to the reviewers of a report. */
export function ReportReminderBottomSheet(props: Props) {
  const { t } = useTranslation();
  // Closing comes before the confirmation. After a failure the sheet stays open with its text, and
  // only a toast appears.
  const { mutate, isBusy } = useSendApprovalReminder(props.report.id, {
    onSuccess: (answer) => {
      props.onClose();
      sayDone(answer);
    },
    onError: toastFailure,
  });
  return (
    <ReportMessageSheet
      {...props}
      kind="reminder"
      title={t('spend.action.send_reminder')}
      label={t('spend.label.message')}
      placeholder={t('spend.placeholder.message')}
      actionText={t('spend.action.send_reminder')}
      isBusy={isBusy}
      onSend={mutate}
    />
  );
}
