/*
 * Puts a report's title and number of claims on the left and its requested amount on the right, so
 * that a person sees which report the sheet concerns.
 */
import { View } from 'react-native';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import { getAmountText, getClaimCount, NOTHING } from '@/data/spend/spendTexts';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

/**
 * `flex` is set on the title's column only: it takes the width that the amount leaves over.
 */
const { flex, gap12, gap4, rowCenter, spaceBetween } = layoutSharedStyles;

/** The title, number of claims and amount of the report that a sheet is about. */
export function ReportSummary({ report }: { report: ExpenseReportRecord }) {
  // Needed for the claim count alone; an empty or absent title is replaced by `NOTHING`.
  const { t } = useTranslation();
  return (
    <View style={[rowCenter, spaceBetween, gap12]}>
      <View style={[flex, gap4]}>
        <Typography variant="titleMedium" appearance="secondary">
          {report.title || NOTHING}
        </Typography>
        <Typography variant="bodySmall" appearance="tertiary">
          {t('spend.label.claim_count', { count: getClaimCount(report) })}
        </Typography>
      </View>
      <Typography variant="titleMedium" appearance="secondary">
        {getAmountText(report.requested_amount, report.currency)}
      </Typography>
    </View>
  );
}
