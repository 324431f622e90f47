/*
 * Shows one of two views, depending on whether the form holds a report id. Without an id, a picker
 * lists draft reports and may offer to create one; with an id, the linked report can be opened or
 * unlinked. Id and title are separate form fields that have to change together: the sheet is bound
 * to the id, and its selection callback writes the title. Unlinking empties both, which brings the
 * picker back.
 */
import { type Control, useController } from 'react-hook-form';
import { View } from 'react-native';
import { SearchableSelectSheet } from '@/components/fields/SearchableSelectSheet/SearchableSelectSheet';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { formatAmountWithCurrencySymbol } from '@/data/finance/currencies';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useExpenseDraftReportListData } from '@/data/spend/reportReads';
import type { ExpenseClaimRecord } from '@/data/spend/SpendRecords';
import { canJoinNewReport, getRequesterId } from '@/data/spend/spendRules';
import { type ExpenseScope, ReportStatus } from '@/data/spend/spendStatuses';
import { getClaimCount, NOTHING } from '@/data/spend/spendTexts';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { LinkedReport } from '../shared/LinkedReport';
import { useNewReport } from '../shared/useNewReport';
import type { ClaimValues } from './ClaimValues';
import { MissingChoices } from './MissingChoices';

type Props = {
  control: Control<ClaimValues>;
  /** The claim that is being edited. */
  claim: ExpenseClaimRecord | null | undefined;
  scope: ExpenseScope;
};

/** The report to which a claim belongs, if any. */
export function ReportField({ control, claim, scope }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { field: report } = useController({ control, name: 'reportId' });
  // Kept in the form beside the id because the drafts aren't read while a report is linked, so the
  // title couldn't be looked up there.
  const { field: title } = useController({ control, name: 'reportTitle' });
  const label = `${t('spend.label.add_to_expense_report')} ${t('spend.label.optional-1')}`;

  if (!report.value) {
    return (
      <ReportPicker
        control={control}
        claim={claim}
        scope={scope}
        label={label}
        onPick={title.onChange}
      />
    );
  }
  const open = () => {
    // The claim record knows only the status of the report it was stored with. For a report chosen
    // since then, or when the record has no status, DRAFT is passed.
    const isOwnReport = report.value === claim?.expense_report_id;
    navigation.navigate('ReportDetailScreen', {
      report_id: report.value,
      scope,
      report_status: (isOwnReport && claim?.expense_report?.status) || ReportStatus.DRAFT,
    });
  };
  // The empty id makes this component render the picker again, and getClaimPayload sends it as
  // null.
  const handleClearReport = () => {
    report.onChange('');
    title.onChange('');
  };
  return (
    <View style={layoutSharedStyles.gap8}>
      <Typography variant="labelMedium" appearance="tertiary">
        {label}
      </Typography>
      <LinkedReport title={title.value} onPress={open} onUnlink={handleClearReport} />
    </View>
  );
}

type PickerProps = Props & { label: string; onPick: (title: string) => void };

/**
 * A component of its own, so that its hooks run, and the drafts are read, only while no report is
 * linked. ReportField couldn't call them conditionally itself.
 */
function ReportPicker({ control, claim, scope, label, onPick }: PickerProps) {
  const { t } = useTranslation();
  const userId = useCurrentUser((user) => user?.id);
  // A stored claim looks for drafts by its own employee and requester, who may differ from the
  // current user. The user's id fills in for a new claim or a missing id.
  const drafts = useExpenseDraftReportListData({
    scope,
    employee_ids: claim?.employee_id ?? userId,
    requester_employee_id: (claim && getRequesterId(claim)) ?? userId,
  });
  const page = 'ExpenseClaimsFormScreen';
  const { create, isCreating } = useNewReport(scope, { page, list: drafts });
  // An amount of 0 is shown as an amount; only a missing or empty one becomes NOTHING, hence the
  // separate test for 0.
  const items = (drafts.data ?? []).map(
    ({ id, title, expense_claims_count, requested_amount, currency }) => ({
      id,
      title: title || NOTHING,
      metadata: `${t('spend.label.claim_count', { count: getClaimCount({ expense_claims_count }) })} • ${
        requested_amount || requested_amount === 0
          ? formatAmountWithCurrencySymbol(Number(requested_amount), currency)
          : NOTHING
      }`,
    }),
  );
  return (
    <>
      <SearchableSelectSheet
        control={control}
        name="reportId"
        data={items}
        query={drafts}
        label={label}
        sheetLabel={t('spend.label.add_to_expense_report')}
        sectionLabel={t('spend.label.select_expense_report')}
        onSelect={(item) => onPick(item.title)}
        onCreateNew={!claim || canJoinNewReport(claim, userId) ? create : undefined}
        isCreating={isCreating}
      />
      <MissingChoices query={drafts} />
    </>
  );
}
