import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { refetchDraftClaims } from '@/data/spend/claimReads';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import type { ExpenseScope } from '@/data/spend/spendStatuses';
import { useTranslation } from '@/i18n/useTranslation';
import { ExpenseBottomSheet } from '../ExpenseBottomSheet';
import { ExpenseClaimBottomSheet } from '../ExpenseClaimBottomSheet';
import { ReportReminderBottomSheet } from '../ReportReminderBottomSheet';

/** How claims are added, which claims, or a word to the reviewers. */
export type ReportSheet = 'entry' | 'claims' | 'reminder';

type Props = {
  report: ExpenseReportRecord;
  scope: ExpenseScope;
  sheet: ReportSheet | undefined;
  setSheet: (change: (sheet?: ReportSheet) => ReportSheet | undefined) => void;
};

/** What the buttons of the cards open. */
export function ReportListSheets({ report, scope, sheet, setSheet }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // One that slides out when the next has been opened already doesn't close that one.
  const close = (closed: ReportSheet) => () =>
    setSheet((open) => (open === closed ? undefined : open));

  const enter = () => {
    setSheet(() => undefined);
    navigation.navigate('ExpenseClaimsFormScreen', {
      title: 'spend.action.create_expense_claim',
      report_id: report.id,
      scope,
      reportTitle: report.title,
    });
  };

  const choose = () => {
    refetchDraftClaims();
    setSheet(() => 'claims');
  };

  return (
    <>
      <ExpenseBottomSheet
        title={t('spend.label.add_expense_claim_to_report')}
        isVisible={sheet === 'entry'}
        onClose={close('entry')}
        onEnter={enter}
        onSelectExisting={choose}
      />
      <ExpenseClaimBottomSheet
        report={report}
        isVisible={sheet === 'claims'}
        onClose={close('claims')}
      />
      <ReportReminderBottomSheet
        report={report}
        isVisible={sheet === 'reminder'}
        onClose={close('reminder')}
      />
    </>
  );
}
