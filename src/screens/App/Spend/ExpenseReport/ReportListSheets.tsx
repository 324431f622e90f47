import type { Sheets } from '@/components/sheets/useSheets';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { refetchDraftClaims } from '@/data/spend/claimReads';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import type { ExpenseScope } from '@/data/spend/spendStatuses';
import { useTranslation } from '@/i18n/useTranslation';
import { ExpenseBottomSheet } from '../ExpenseBottomSheet';
import { ExpenseClaimBottomSheet } from '../ExpenseClaimBottomSheet';
import { ReportReminderBottomSheet } from '../ReportReminderBottomSheet';

/**
 * The sheets for the way to add a claim, for choosing existing claims, and for a reminder. They are
 * named by report, so that a late response doesn't close the sheet of another one.
 */
export type ReportSheet = `${'entry' | 'claims' | 'reminder'} ${number}`;

type Props = {
  report: ExpenseReportRecord;
  scope: ExpenseScope;
  sheets: Sheets<ReportSheet>;
};

/** The sheets that are opened by the buttons on report cards. */
export function ReportListSheets({ report, scope, sheets }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();

  const enter = () => {
    sheets.close();
    navigation.navigate('ExpenseClaimsFormScreen', {
      title: 'spend.action.create_expense_claim',
      report_id: report.id,
      scope,
      reportTitle: report.title,
    });
  };

  const choose = () => {
    refetchDraftClaims();
    sheets.open(`claims ${report.id}`);
  };

  return (
    <>
      <ExpenseBottomSheet
        {...sheets.getProps(`entry ${report.id}`)}
        title={t('spend.label.add_expense_claim_to_report')}
        onEnter={enter}
        onSelectExisting={choose}
      />
      <ExpenseClaimBottomSheet {...sheets.getProps(`claims ${report.id}`)} report={report} />
      <ReportReminderBottomSheet {...sheets.getProps(`reminder ${report.id}`)} report={report} />
    </>
  );
}
