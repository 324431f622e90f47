/*
 * Lets a reviewer approve a report after seeing its warnings, its content and who comes next.
 * `Approval` takes the report from the caller's list, passes it to `useReviewedReport` and works
 * from then on with the report that hook returns. Pressing the button runs `approve`, which
 * combines the change check with the write; success closes the sheet, and failure shows a toast
 * and leaves it open.
 */
import { StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { toastFailure } from '@/components/messages/toastFailure';
import { SheetScrollView } from '@/components/sheets/BottomSheetModal/SheetScrollView';
import { SheetFooter, TitledSheet } from '@/components/sheets/TitledSheet/TitledSheet';
import { useGetApplicableApprovals } from '@/data/spend/reportReads';
import { useApproveReport } from '@/data/spend/reportWrites';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { useChangeCheck } from '@/requests/workflow/useChangeCheck';
import { NextReviewers } from '../NextReviewers';
import { ReportWarnings } from '../ReportWarnings';
import { sayDone } from '../shared/sayDone';
import { ReviewedReport } from './ReviewedReport';
import { useDecisionAsRead, useIsDeciding } from './useDecisionAsRead';
import { useReviewedReport } from './useReviewedReport';

/**
 * The props of the outer sheet, which only frames the content; the reads and the write are in
 * `Approval`.
 */
type Props = {
  report: ExpenseReportRecord;
  isVisible: boolean;
  /** Opened from a card, which shows the outcome itself. */
  isFromCard?: boolean;
  onClose: () => void;
};

/** Sheet for approving a report, with its warnings and the next reviewers. */
export function ApproveExpenseReportSheet({ report, isVisible, isFromCard, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <TitledSheet
      isTall
      isFixed
      isVisible={isVisible}
      title={t('spend.label.approve_expense_report')}
      onClose={onClose}
    >
      <Approval report={report} isFromCard={isFromCard} onDone={onClose} />
    </TitledSheet>
  );
}

/**
 * `onDone` is the sheet's `onClose`, called from here when there is nothing left to decide.
 */
type ApprovalProps = Pick<Props, 'report' | 'isFromCard'> & { onDone: () => void };

function Approval({ report: listed, isFromCard, onDone }: ApprovalProps) {
  const { t } = useTranslation();
  // The listed report is renamed so that the code below can't mix it up with the one to be decided
  // on. `isAwaited` keeps the button disabled, and `failure` appears above the content.
  const { report, isAwaited, failure, isCurrent } = useReviewedReport(listed, onDone);
  const { check } = useChangeCheck(isCurrent);
  // One read serves two places: the sentence at the top, which depends on whether anyone follows,
  // and the list of reviewers at the bottom. That list gets no `emptyText`, so it disappears when
  // nobody follows.
  const next = useGetApplicableApprovals(report.id);
  // The step comes from the report as read here, and is undefined if the report has no current
  // approval.
  const { mutate } = useApproveReport(report.id, {
    stepId: report.current_approval?.id,
    // The sheet closes in either case. The confirmation is skipped for a card, as the user would
    // otherwise be told twice; errors are shown regardless of where the sheet was opened.
    onSuccess: (answer) => {
      onDone();
      if (!isFromCard) sayDone(answer);
    },
    onError: toastFailure,
  });
  // The button has to call this and not `mutate`, which would send the approval without the check.
  const approve = useDecisionAsRead(report.id, { check, decide: () => mutate() });
  // Looked up by the report's id instead of being taken from the write above, and used for both
  // the spinner and the disabled state.
  const isBusy = useIsDeciding(report.id);

  return (
    <>
      <SheetScrollView contentContainerStyle={styles.content}>
        {failure ? <LoadFailure isSmall {...failure} /> : null}
        <Typography appearance="secondary">
          {t(
            next.data?.length
              ? 'spend.expense_claim.expense_reports.modal.approve_report.description'
              : 'spend.expense.approve_expense_report.to_payment',
          )}
        </Typography>
        <ReportWarnings report={report} />
        <View>
          <ReviewedReport report={report} />
          <NextReviewers
            query={next}
            title={`${t('spend.label.next')} ${t('spend.label.reviewers')}`}
          />
        </View>
      </SheetScrollView>
      <SheetFooter>
        <Button
          iconLeading={IconEnum.Check}
          text={t('spend.action.approve')}
          loading={isBusy}
          disabled={isBusy || isAwaited}
          onPress={() => void approve()}
        />
      </SheetFooter>
    </>
  );
}

/**
 * The gap separates the blocks; the report and the next reviewers share one `View`, so it doesn't
 * come between them.
 */
const styles = StyleSheet.create({
  content: { padding: layoutPadding, paddingTop: 4, gap: 24 },
});
