/*
 * Connects the message sheet to the write that posts a comment on the open report. The sheet
 * collects the text and hands it to mutate, and the busy state flows back into the sheet.
 */
import { toastFailure } from '@/components/messages/toastFailure';
import { useSendReportComment } from '@/data/spend/reportWrites';
import { useTranslation } from '@/i18n/useTranslation';
import { nameMessage, ReportMessageSheet } from '../../ReportMessageSheet';
import { sayDone } from '../../shared/sayDone';
import { useOpenReport } from './OpenReportContext';

type Props = { isVisible: boolean; onClose: () => void };

/** Sheet for a comment that everybody who sees the report can read. */
export function AddCommentToReportSheet({ isVisible, onClose }: Props) {
  const { t } = useTranslation();
  const { report } = useOpenReport();
  const { mutate, isBusy } = useSendReportComment(report.id, {
    draft: nameMessage('comment', report.id),
    // The sheet is closed before the confirmation is shown. On failure onClose isn't called here,
    // and the error appears as a toast.
    onSuccess: (answer) => {
      onClose();
      sayDone(answer);
    },
    onError: toastFailure,
  });
  return (
    <ReportMessageSheet
      report={report}
      kind="comment"
      isVisible={isVisible}
      title={t('add_a_comment')}
      label={t('spend.label.comment')}
      placeholder={t('spend.label.add_new_comment')}
      actionText={t('spend.action.add_comment')}
      isRequired
      isBusy={isBusy}
      onSend={mutate}
      onClose={onClose}
    />
  );
}
