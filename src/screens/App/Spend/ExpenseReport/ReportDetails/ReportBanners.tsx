/*
 * Turns the obstacles in the context into banners, combining them with the current report so that
 * messages disappear once they no longer apply. At most one error and one warning are shown at a
 * time, even if there are more.
 */
import { ExpenseAlertBanner } from '@/components/messages/ExpenseAlertBanner/ExpenseAlertBanner';
import { hasReportStatus } from '@/data/spend/spendRules';
import { ReportStatus } from '@/data/spend/spendStatuses';
import { useTranslation } from '@/i18n/useTranslation';
import { useOpenReport } from './OpenReportContext';

/** Explains why the report couldn't be sent, or can't be sent again. */
export function ReportBanners({ hasNotice = false }: { hasNotice?: boolean }) {
  const { t } = useTranslation();
  const { report, obstacles } = useOpenReport();
  const { isIncomplete, wasIncomplete, errors = [], warnings = [] } = obstacles;
  // Errors found while details were missing are dropped once the report is valid: slice(0, 0) then
  // yields none. Otherwise slice(0, 1) keeps the first.
  const isCompleted = wasIncomplete && report.valid?.value;
  // Needs hasNotice from the caller, so a tab that leaves it out doesn't show this notice.
  const isFinal =
    hasNotice && hasReportStatus(report, ReportStatus.REJECTED) && report.prevent_resubmission;
  return (
    <>
      {isIncomplete && !report.valid?.value ? (
        <ExpenseAlertBanner
          status="error"
          title={t('spend.expense_claim.expense_reports.banner.before_submission_action')}
          message={t(
            'spend.expense_claim.expanse_reports.banner.before_submission_action.description',
          )}
        />
      ) : null}
      {errors.slice(0, isCompleted ? 0 : 1).map((error) => (
        <ExpenseAlertBanner key={error} status="error" message={error} />
      ))}
      {warnings.slice(0, 1).map((warning) => (
        <ExpenseAlertBanner key={warning} status="warning" message={warning} />
      ))}
      {isFinal ? (
        <ExpenseAlertBanner
          status="info"
          title={t('spend.expenses.report.banner.cant_resubmitted')}
          message={t('spend.expenses.report.banner.cant_resubmitted.description')}
        />
      ) : null}
    </>
  );
}
