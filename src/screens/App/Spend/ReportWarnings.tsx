/*
 * Turns two counts from the report's aggregated claims into warning banners. Each banner depends
 * on its own count, so a report can show both, one or none.
 */
import { ExpenseAlertBanner } from '@/components/messages/ExpenseAlertBanner/ExpenseAlertBanner';
import { useOrganizationCurrency } from '@/data/finance/useOrganizationCurrency';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import { useTranslation } from '@/i18n/useTranslation';

/**
 * Common start of the translation keys; the policy banner's title comes from elsewhere.
 */
const TEXTS = 'spend.expense_claim.expense_reports.modal.submit_request.banner';

/** Warnings for the reviewers of a report: policy violations and adjusted amounts in its claims. */
export function ReportWarnings({ report }: { report: ExpenseReportRecord }) {
  const { t } = useTranslation();
  // The adjustment text names the organization's currency, not the report's.
  const { code: currency } = useOrganizationCurrency();
  // Without aggregations, or without one of the counts, zero applies and that banner is left out.
  const { non_compliant_count: broken = 0, manually_adjusted_claims: adjusted = 0 } =
    report.expense_claims_aggregations ?? {};
  return (
    <>
      {broken > 0 ? (
        <ExpenseAlertBanner
          status="warning"
          title={t('spend.status.policy_issue')}
          message={t(`${TEXTS}.policy_issue.description`, { count: broken })}
        />
      ) : null}
      {adjusted > 0 ? (
        <ExpenseAlertBanner
          status="warning"
          title={t(`${TEXTS}.manual_currency_adjustment`)}
          message={t(`${TEXTS}.manual_currency_adjustment.description`, { currency })}
        />
      ) : null}
    </>
  );
}
