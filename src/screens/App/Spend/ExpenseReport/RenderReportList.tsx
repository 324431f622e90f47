/*
 * Turns one expense report into a card with at most one action button. The status and the current
 * user decide between adding claims, sending a reminder and no button. Both actions are callbacks
 * to the parent, which owns the sheets, while a press on the card navigates to the report from
 * here.
 */
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import { hasReportStatus, isReminderAllowed } from '@/data/spend/spendRules';
import { ExpenseScope, getTranslatedReportStatus, ReportStatus } from '@/data/spend/spendStatuses';
import { getDayText, getReportFacts, joinFacts } from '@/data/spend/spendTexts';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { SpendCard } from '../SpendCard';
import { CheckBadge } from '../shared/CheckBadge';
import { ClaimStatusView } from '../shared/ClaimStatusView';

type Props = {
  reportItem: ExpenseReportRecord;
  scope: ExpenseScope;
  onAddClaims: () => void;
  onRemind: () => void;
};

/** One report in a list, with a button for the most likely next action. */
export function RenderReportList({ reportItem: report, scope, onAddClaims, onRemind }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // Only the id is selected, and it is undefined when there is no user.
  const userId = useCurrentUser((user) => user?.id);
  const { id, status, title } = report;
  const facts = getReportFacts(report, t);

  // The draft check comes first, so a draft offers adding claims even if a reminder would be
  // allowed too. A report that meets neither condition keeps null and shows no button.
  let action = null;
  if (hasReportStatus(report, ReportStatus.DRAFT)) {
    action = (
      <Button
        variant="secondary"
        iconLeading={IconEnum.Link}
        accessibilityLabel={t('spend.label.add_expense_claim_to_report')}
        onPress={onAddClaims}
      />
    );
  } else if (isReminderAllowed(report, userId)) {
    action = (
      <Button
        variant="secondary"
        iconLeading={IconEnum.BellRing}
        accessibilityLabel={t('spend.action.send_reminder')}
        onPress={onRemind}
      />
    );
  }

  // In the ALL scope, the facts share one line and a missing employee name is passed as null.
  // Other scopes show each fact on its own line and pass undefined, as no person is meant to
  // appear.
  return (
    <SpendCard
      date={getDayText(report.created_at)}
      badges={
        <>
          <ClaimStatusView
            statusType={status}
            statusTitleI18n={getTranslatedReportStatus(status)}
          />
          <CheckBadge valid={report.valid} compliance={report.compliance} />
        </>
      }
      title={title}
      person={scope === ExpenseScope.ALL ? (report.employee_name ?? null) : undefined}
      lines={scope === ExpenseScope.ALL ? [joinFacts(facts)] : facts}
      action={action}
      onPress={() =>
        navigation.navigate('ReportDetailScreen', { report_id: id, scope, report_status: status })
      }
    />
  );
}
