import { StyleSheet, View } from 'react-native';
import { SheetScrollView } from '@/components/BottomSheetModal/SheetScrollView';
import { ExpenseAlertBanner } from '@/components/ExpenseAlertBanner/ExpenseAlertBanner';
import { SheetFooter, TitledSheet } from '@/components/TitledSheet/TitledSheet';
import { useOrganizationCurrency } from '@/data/finance/useOrganizationCurrency';
import { useGetApplicableApprovals } from '@/data/spend/reportReads';
import { useApproveReport } from '@/data/spend/reportWrites';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { NextReviewers } from '../NextReviewers';
import { sayDone, sayFailure } from '../outcomeToasts';
import { ReviewedReport } from './ReviewedReport';

type Props = { report: ExpenseReportRecord; isVisible: boolean; onClose: () => void };

/** Approves a report, with what speaks against it and who comes next in view. */
export function ApproveExpenseReportSheet({ report, isVisible, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <TitledSheet
      isTall
      isVisible={isVisible}
      title={t('spend.label.approve_expense_report')}
      onClose={onClose}
    >
      <Approval report={report} onDone={onClose} />
    </TitledSheet>
  );
}

const TEXTS = 'spend.expense_claim.expense_reports.modal.submit_request.banner';

function Approval({ report, onDone }: Pick<Props, 'report'> & { onDone: () => void }) {
  const { t } = useTranslation();
  const { code: currency } = useOrganizationCurrency();
  const next = useGetApplicableApprovals(report.id);
  const { mutate, isBusy } = useApproveReport(report.id, {
    onSuccess: (answer) => {
      onDone();
      sayDone(answer);
    },
    onError: sayFailure,
  });
  const { non_compliant_count: broken = 0, manually_adjusted_claims: adjusted = 0 } =
    report.expense_claims_aggregations ?? {};

  return (
    <>
      <SheetScrollView contentContainerStyle={styles.content}>
        <Typography appearance="secondary">
          {t(
            next.data?.length
              ? 'spend.expense_claim.expense_reports.modal.approve_report.description'
              : 'spend.expense.approve_expense_report.to_payment',
          )}
        </Typography>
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
        <View>
          <ReviewedReport report={report} />
          <NextReviewers reviewers={next.data} isLoading={next.isLoading} />
        </View>
      </SheetScrollView>
      <SheetFooter>
        <Button
          iconLeading={IconEnum.Check}
          text={t('spend.action.approve')}
          loading={isBusy}
          disabled={isBusy}
          onPress={() => mutate()}
        />
      </SheetFooter>
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: layoutPadding, paddingTop: 4, gap: 24 },
});
