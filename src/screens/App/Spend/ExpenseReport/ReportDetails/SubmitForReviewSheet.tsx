/*
 * Presents a last look at a report before it is sent: its warnings, the adjusted and total
 * amounts, and the reviewers it will go to. The sheet takes the report and the warnings from the
 * shared context, where the preceding compliance check has stored them, and the summary loads the
 * reviewers itself. Confirming just calls `onSubmit`; closing and sending are left to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { FactRow } from '@/components/lists/FactRow/FactRow';
import { ExpenseAlertBanner } from '@/components/messages/ExpenseAlertBanner/ExpenseAlertBanner';
import { SheetScrollView } from '@/components/sheets/BottomSheetModal/SheetScrollView';
import { SheetFooter, TitledSheet } from '@/components/sheets/TitledSheet/TitledSheet';
import { formatAmountWithCurrencySymbol } from '@/data/finance/currencies';
import { useOrganizationCurrency } from '@/data/finance/useOrganizationCurrency';
import { useGetApplicableApprovals } from '@/data/spend/reportReads';
import type { Decimal, ExpenseReportRecord } from '@/data/spend/SpendRecords';
import { getClaimCount } from '@/data/spend/spendTexts';
import { Button } from '@/design-system/Button/Button';
import { Card } from '@/design-system/Card/Card';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import { NextReviewers } from '../../NextReviewers';
import { ReportWarnings } from '../../ReportWarnings';
import { useOpenReport } from './OpenReportContext';

type Props = { isVisible: boolean; onClose: () => void; onSubmit: () => void };

/**
 * Common prefix of the translation keys used in the summary.
 */
const TEXTS = 'spend.expense_claim.expense_reports.modal.submit_request';

/** Shows what is sent to which reviewers, before the report is sent. */
export function SubmitForReviewSheet({ onSubmit, ...sheet }: Props) {
  const { t } = useTranslation();
  const { report, obstacles } = useOpenReport();
  // Serves as the heading and as the label of the confirming button.
  const title = t('spend.invoice_management.more.submit_for_review');
  return (
    <TitledSheet isTall isFixed {...sheet} title={title}>
      <Summary report={report} warnings={obstacles.warnings} />
      <SheetFooter>
        <Button text={title} onPress={onSubmit} />
      </SheetFooter>
    </TitledSheet>
  );
}

/**
 * A missing amount is written as zero, not left blank. `Number` is needed because amounts may
 * arrive in a form other than a number.
 */
const write = (amount: Decimal | null | undefined, currency: string | undefined) =>
  formatAmountWithCurrencySymbol(Number(amount ?? 0), currency);

type SummaryProps = { report: ExpenseReportRecord; warnings?: readonly string[] };

function Summary({ report, warnings }: SummaryProps) {
  const { t } = useTranslation();
  const { code: homeCurrency } = useOrganizationCurrency();
  // The query is handed on whole, so that `NextReviewers` gets its state as well as its data.
  const next = useGetApplicableApprovals(report.id);
  const { requested_amount, currency } = report;
  // The fallback object covers a report without aggregations: `adjusted` becomes 0 and the row for
  // adjustments is left out. The adjustment carries its own currency, which is used for its value,
  // while its label names the organization's.
  const {
    manually_adjusted_claims: adjusted = 0,
    manually_adjusted_amount,
    currency: adjustedCurrency,
  } = report.expense_claims_aggregations ?? {};
  // A negative amount already brings its minus sign, so just the plus has to be added: 25 gets `+`
  // in front, and -25 gets nothing. A missing amount becomes `NaN`, which isn't below 0 and so
  // also gets the plus.
  const sign = Number(manually_adjusted_amount) < 0 ? '' : '+';
  // In the adjusted value, the pattern `^\S+` matches from the start up to the first white space.
  // The sign is thus wrapped together with the characters attached to it, and the rest of the text
  // keeps its direction.
  return (
    <SheetScrollView contentContainerStyle={styles.content}>
      <Typography appearance="secondary">{t(`${TEXTS}.description`)}</Typography>
      <ReportWarnings report={report} />
      {warnings?.map((warning) => (
        <ExpenseAlertBanner key={warning} status="warning" message={warning} />
      ))}
      <Card>
        <View style={layoutSharedStyles.gap12}>
          {adjusted > 0 ? (
            <FactRow
              label={t(`${TEXTS}.amount_adjusted`, { count: adjusted, currency: homeCurrency })}
              // In Arabic text, the sign would otherwise be shown behind its number.
              value={`${sign}${write(manually_adjusted_amount, adjustedCurrency)}`.replace(
                /^\S+/,
                keepLeftToRight,
              )}
            />
          ) : null}
          <FactRow
            label={t(`${TEXTS}.total_amount`, { count: getClaimCount(report) })}
            value={write(requested_amount, currency)}
          />
        </View>
        <NextReviewers
          query={next}
          title={t('spend.label.reviewers')}
          emptyText={t('spend.communication.no_reviewer_assigned')}
        />
      </Card>
    </SheetScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: layoutPadding, paddingTop: 4, gap: 16 },
});
