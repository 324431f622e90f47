/*
 * Draws one report as a card in the review list. Whether the report still waits for the signed-in
 * user decides two things at once: the badge shows either check problems or the status, and the
 * decision buttons are there or not. The buttons only report the press to the list, which opens
 * the sheets; a press on the card itself opens the detail screen.
 */
import { DecisionButtons } from '@/components/lists/Decisions/DecisionButtons';
import { DecisionFoot } from '@/components/lists/Decisions/DecisionFoot';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import { isReportToReview } from '@/data/spend/spendRules';
import { ExpenseScope, getTranslatedReportStatus } from '@/data/spend/spendStatuses';
import { getDayText, getReportFacts, joinFacts } from '@/data/spend/spendTexts';
import { useTranslation } from '@/i18n/useTranslation';
import { SpendCard } from '../SpendCard';
import { CheckBadge } from '../shared/CheckBadge';
import { ClaimStatusView } from '../shared/ClaimStatusView';
import { useIsDeciding } from './useDecisionAsRead';

type Props = {
  reportItem: ExpenseReportRecord;
  /**
   * Asks for the approval sheet. Nothing is decided by this press, and the same goes for the
   * rejection below.
   */
  onRequestApprove: () => void;
  onRequestReject: () => void;
};

/** A report in the list of reviews, whether it still waits or was already decided. */
export function RenderReviewReportList({
  reportItem: report,
  onRequestApprove,
  onRequestReject,
}: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // Undefined as long as no user is known; the rule below gets it in that form too.
  const userId = useCurrentUser((user) => user?.id);
  const { id, status } = report;
  // Its sheet may be closed before the service has answered.
  const isBusy = useIsDeciding(id);
  // Depends on the user as well as the report, so the status alone isn't enough to choose between
  // buttons and status badge.
  const isWaiting = isReportToReview(report, userId);
  return (
    <SpendCard
      date={getDayText(report.created_at)}
      badges={
        isWaiting ? (
          <CheckBadge valid={report.valid} compliance={report.compliance} />
        ) : (
          <ClaimStatusView
            statusType={status}
            statusTitleI18n={getTranslatedReportStatus(status)}
          />
        )
      }
      title={report.title}
      person={report.employee_name ?? null}
      lines={[joinFacts(getReportFacts(report, t))]}
      onPress={() =>
        navigation.navigate('ReportDetailScreen', {
          report_id: id,
          scope: ExpenseScope.ALL,
          report_status: status,
        })
      }
    >
      <DecisionFoot>
        {isWaiting ? (
          <DecisionButtons
            isBusy={isBusy}
            onApprove={onRequestApprove}
            onReject={onRequestReject}
          />
        ) : null}
      </DecisionFoot>
    </SpendCard>
  );
}
