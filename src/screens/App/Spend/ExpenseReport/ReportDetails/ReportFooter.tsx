import type { ReactNode } from 'react';
import { BottomStickyBlurView } from '@/components/frames/BottomStickyBlurView/BottomStickyBlurView';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { useSheets } from '@/components/sheets/useSheets';
import { nameReport } from '@/data/requests/decidedNames';
import { useDecision } from '@/data/requests/decisions';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { EXPENSE_REPORT_WEB_PATH, shareExpenseLink } from '@/data/spend/shareExpenseLink';
import { hasReportStatus, isReportWaitingFor } from '@/data/spend/spendRules';
import { ReportStatus } from '@/data/spend/spendStatuses';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { ApproveExpenseReportSheet } from '../../Review/ApproveExpenseReportSheet';
import { RejectExpenseReportSheet } from '../../Review/RejectExpenseReportSheet';
import { ReportListSheets, type ReportSheet } from '../ReportListSheets';
import { useOpenReport } from './OpenReportContext';
import { SubmitForReviewSheet } from './SubmitForReviewSheet';
import { useReportSubmission } from './useReportSubmission';

/** What the viewer can do with the report next. */
export function ReportFooter() {
  const { report, isEditable } = useOpenReport();
  const userId = useCurrentUser((user) => user?.id);
  if (isReportWaitingFor(report, userId)) return <ReviewerActions />;
  return isEditable ? <OwnerActions /> : <ShareAction />;
}

function ReviewerActions() {
  const { t } = useTranslation();
  const { report } = useOpenReport();
  const decisions = useSheets<'approval' | 'rejection'>();
  // What was decided holds until the fresh record is there.
  const isResting = useDecision(nameReport(report.id), 'reports') !== undefined;
  return (
    <BottomStickyBlurView>
      <Button
        iconLeading={IconEnum.Check}
        text={t('spend.action.approve')}
        disabled={isResting}
        onPress={() => decisions.open('approval')}
      />
      <Button
        variant="secondary"
        appearance="danger"
        iconLeading={IconEnum.Xmark}
        text={t('spend.label.reject_task')}
        disabled={isResting}
        onPress={() => decisions.open('rejection')}
      />
      <ApproveExpenseReportSheet {...decisions.getProps('approval')} report={report} />
      <RejectExpenseReportSheet {...decisions.getProps('rejection')} report={report} />
    </BottomStickyBlurView>
  );
}

function OwnerActions() {
  const { t } = useTranslation();
  const { report, scope } = useOpenReport();
  const sheets = useSheets<ReportSheet>();
  const { submit, isBusy, sheet: review } = useReportSubmission();
  let submission: ReactNode = null;
  if (report.expense_claims_count) {
    const isRejected = hasReportStatus(report, ReportStatus.REJECTED);
    submission = (
      <Button
        iconLeading={IconEnum.PaperPlaneTop}
        flipIconLeadingForRTL
        text={t(isRejected ? 'spend.action.resubmit_report' : 'spend.action.submit_report')}
        disabled={isBusy}
        onPress={submit}
      />
    );
  }
  return (
    <>
      <BottomStickyBlurView>
        {submission}
        <Button
          variant={submission ? 'secondary' : 'primary'}
          iconLeading={IconEnum.Plus}
          text={t('spend.action.add_expense')}
          disabled={isBusy}
          onPress={() => sheets.open('entry')}
        />
        <ReportListSheets report={report} scope={scope} sheets={sheets} />
        <SubmitForReviewSheet {...review} />
      </BottomStickyBlurView>
      {/* The report must not change between check and submission. */}
      <LoadingModal loading={isBusy} />
    </>
  );
}

function ShareAction() {
  const { t } = useTranslation();
  const { report } = useOpenReport();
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
