/*
 * Picks the buttons at the bottom of an open report from the state in the report context and the
 * current user. A failed load offers a retry; otherwise a reviewer whose decision is awaited can
 * approve or reject, an owner can add expenses and submit, and other viewers can share a link.
 * Pressing a decision button opens a sheet held by the outer component, while the owner's buttons
 * bring their own sheets. Submitting goes through a check first, and its result determines whether
 * the confirmation sheet appears.
 */
import type { ReactNode } from 'react';
import { BottomStickyBlurView } from '@/components/frames/BottomStickyBlurView/BottomStickyBlurView';
import { useSheets } from '@/components/sheets/useSheets';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { EXPENSE_REPORT_WEB_PATH, shareExpenseLink } from '@/data/spend/shareExpenseLink';
import { hasReportStatus, isReportWaitingFor } from '@/data/spend/spendRules';
import { ReportStatus } from '@/data/spend/spendStatuses';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { ApproveExpenseReportSheet } from '../../Review/ApproveExpenseReportSheet';
import { RejectExpenseReportSheet } from '../../Review/RejectExpenseReportSheet';
import { useIsDeciding } from '../../Review/useDecisionAsRead';
import { ReportListSheets, type ReportSheet } from '../ReportListSheets';
import { useOpenReport } from './OpenReportContext';
import { SubmitForReviewSheet } from './SubmitForReviewSheet';
import { useReportSubmission } from './useReportSubmission';

/** The buttons for what the viewer can do next with the report. */
export function ReportFooter() {
  const { t } = useTranslation();
  const { report, isEditable, hasFailed, refetch } = useOpenReport();
  const userId = useCurrentUser((user) => user?.id);
  const decisions = useSheets<Decision>();
  // The order of the cases matters: a failed load hides the other actions, and a viewer who is
  // awaited as reviewer gets the decision buttons even if the report is also editable for them.
  const getActions = () => {
    if (hasFailed) {
      return (
        <BottomStickyBlurView>
          <Button variant="secondary" text={t('start.retry')} onPress={() => void refetch()} />
        </BottomStickyBlurView>
      );
    }
    if (isReportWaitingFor(report, userId)) return <ReviewerActions onPress={decisions.open} />;
    return isEditable ? <OwnerActions /> : <ShareAction />;
  };
  return (
    <>
      {getActions()}
      {/* Outside `getActions`, because they still have to report the outcome when the buttons
          are gone. */}
      <ApproveExpenseReportSheet {...decisions.getProps('approval')} report={report} />
      <RejectExpenseReportSheet {...decisions.getProps('rejection')} report={report} />
    </>
  );
}

/**
 * Both the names of the sheets and the values passed by the buttons, so a press can go straight to
 * `decisions.open`.
 */
type Decision = 'approval' | 'rejection';

function ReviewerActions({ onPress }: { onPress: (decision: Decision) => void }) {
  const { t } = useTranslation();
  const { report, isAwaited } = useOpenReport();
  // Stays busy when the sheet of a running decision is closed, and until the new record has loaded.
  const isBusy = useIsDeciding(report.id);
  return (
    <BottomStickyBlurView>
      <Button
        iconLeading={IconEnum.Check}
        text={t('spend.action.approve')}
        disabled={isBusy || isAwaited}
        onPress={() => onPress('approval')}
      />
      <Button
        variant="secondary"
        appearance="danger"
        iconLeading={IconEnum.Xmark}
        text={t('spend.label.reject_task')}
        disabled={isBusy || isAwaited}
        onPress={() => onPress('rejection')}
      />
    </BottomStickyBlurView>
  );
}

function OwnerActions() {
  const { t } = useTranslation();
  const { report, scope, isSending } = useOpenReport();
  const sheets = useSheets<ReportSheet>();
  const { submit, sheet: review } = useReportSubmission();
  // Stays null while the claim count is 0 or missing, since there is nothing to send. With 0
  // claims, adding an expense is the sole button and is primary; with 3, submitting takes that
  // place and adding becomes secondary.
  let submission: ReactNode = null;
  if (report.expense_claims_count) {
    // A rejected report goes through the same `submit`; just the label differs.
    const isRejected = hasReportStatus(report, ReportStatus.REJECTED);
    submission = (
      <Button
        iconLeading={IconEnum.PaperPlaneTop}
        flipIconLeadingForRTL
        text={t(isRejected ? 'spend.action.resubmit_report' : 'spend.action.submit_report')}
        disabled={isSending}
        onPress={submit}
      />
    );
  }
  // The sheet name has to match the one `ReportListSheets` builds from the same report: for id 42,
  // both use `entry 42`. `submit` starts the check and doesn't open the review sheet itself, which
  // is why its visibility comes from `review`.
  return (
    <BottomStickyBlurView>
      {submission}
      <Button
        variant={submission ? 'secondary' : 'primary'}
        iconLeading={IconEnum.Plus}
        text={t('spend.action.add_expense')}
        disabled={isSending}
        onPress={() => sheets.open(`entry ${report.id}`)}
      />
      <ReportListSheets report={report} scope={scope} sheets={sheets} />
      <SubmitForReviewSheet {...review} />
    </BottomStickyBlurView>
  );
}

function ShareAction() {
  const { t } = useTranslation();
  const { report } = useOpenReport();
  // The link is the web path with the report's id appended. `void` marks the promise as
  // deliberately not awaited.
  return (
    <BottomStickyBlurView>
      <Button
        variant="secondary"
        iconLeading={IconEnum.Share}
        text={t('spend.label.share')}
        onPress={() => void shareExpenseLink(EXPENSE_REPORT_WEB_PATH + report.id)}
      />
    </BottomStickyBlurView>
  );
}
