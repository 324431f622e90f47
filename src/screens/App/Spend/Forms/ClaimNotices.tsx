/*
 * Shows the status of a claim beside a badge for its two checks, and below them a banner when the
 * claim is valid but fails the compliance check. The texts come from the claim itself, except for
 * the banner's title, which appears only for a rejected report.
 */
import { View } from 'react-native';
import { ExpenseAlertBanner } from '@/components/messages/ExpenseAlertBanner/ExpenseAlertBanner';
import type { ExpenseClaimRecord } from '@/data/spend/SpendRecords';
import { hasReportStatus } from '@/data/spend/spendRules';
import { getTranslatedClaimStatus, ReportStatus } from '@/data/spend/spendStatuses';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { CheckBadge } from '../shared/CheckBadge';
import { ClaimStatusView } from '../shared/ClaimStatusView';

/** The status of a claim, and its violation of the spend policy. */
export function ClaimNotices({ claim }: { claim: ExpenseClaimRecord }) {
  const { t } = useTranslation();
  const { status, valid, compliance } = claim;
  // The strict comparison keeps a claim without a compliance result from counting as a violation.
  // The chain ends in the reason's text, so a failed check without a text gives no banner.
  const reason = valid?.value && compliance?.value === false && compliance.reason_i18n;
  return (
    <View style={layoutSharedStyles.gap12}>
      <View style={[layoutSharedStyles.row, layoutSharedStyles.wrap, layoutSharedStyles.gap8]}>
        <ClaimStatusView statusType={status} statusTitleI18n={getTranslatedClaimStatus(status)} />
        <CheckBadge valid={valid} compliance={compliance} />
      </View>
      {reason ? (
        <ExpenseAlertBanner
          status="warning"
          title={
            hasReportStatus(claim, ReportStatus.REJECTED)
              ? t('spend.expense_claim.my_expense_claims.edit_expense.banner.exceeds_policy_limit')
              : undefined
          }
          message={reason}
        />
      ) : null}
    </View>
  );
}
