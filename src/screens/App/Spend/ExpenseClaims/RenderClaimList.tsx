/*
 * Turns one expense claim into a card and works out from the claim and the scope what the card
 * shows. The status decides whether amount and report title appear, and a missing report id brings
 * up the add button. A press navigates from here, whereas adding to a report is left to the parent
 * through a callback.
 */
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { ExpenseClaimRecord } from '@/data/spend/SpendRecords';
import { isClaimEditable } from '@/data/spend/spendRules';
import { ClaimStatus, ExpenseScope, getTranslatedClaimStatus } from '@/data/spend/spendStatuses';
import {
  getClaimAmountText,
  getCreationText,
  getDayText,
  joinFacts,
} from '@/data/spend/spendTexts';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { SpendCard } from '../SpendCard';
import { CheckBadge } from '../shared/CheckBadge';
import { ClaimStatusView } from '../shared/ClaimStatusView';

type Props = {
  claimItem: ExpenseClaimRecord;
  scope: ExpenseScope;
  onAddToReport: () => void;
};

/** Statuses in which the amount is shown. A rejected claim isn't paid. */
const COUNTING: readonly string[] = [
  ClaimStatus.DRAFT,
  ClaimStatus.IN_REVIEW,
  ClaimStatus.APPROVED,
];

/** One claim in a list. It opens in the form as long as its report can be edited. */
export function RenderClaimList({ claimItem: claim, scope, onAddToReport }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { id, status, expense_report_id } = claim;
  const report = claim.expense_report?.title;
  // The status is lowercased first, so differences in case don't hide the amount. A draft in a
  // report titled "Trip" gives two facts, the amount and "Trip"; without a title only the amount
  // remains, and a rejected claim gives none.
  const facts = COUNTING.includes(String(status).toLowerCase())
    ? [getClaimAmountText(claim), ...(report ? [report] : [])]
    : [];

  const open = () => {
    // The early return keeps a claim that can't be edited from also opening the form.
    if (!isClaimEditable(claim)) {
      navigation.navigate('ExpenseClaimDetails', { claim_id: id, scope });
      return;
    }
    navigation.navigate('ExpenseClaimsFormScreen', {
      title: t('spend.action.edit_claim'),
      claim_id: id,
      report_id: expense_report_id ?? undefined,
      scope,
      claimStatus: status,
    });
  };

  // In the ALL scope, a missing requester name is passed as null, while other scopes pass
  // undefined for no person at all. That scope also joins the facts into one line, and the length
  // check avoids a line built from no facts.
  return (
    <SpendCard
      date={
        claim.purchase_date ? getDayText(claim.purchase_date) : getCreationText(claim.created_at)
      }
      badges={
        <>
          <ClaimStatusView statusType={status} statusTitleI18n={getTranslatedClaimStatus(status)} />
          <CheckBadge valid={claim.valid} compliance={claim.compliance} />
        </>
      }
      title={claim.merchant}
      person={scope === ExpenseScope.ALL ? (claim.requester_name ?? null) : undefined}
      lines={scope === ExpenseScope.ALL && facts.length > 0 ? [joinFacts(facts)] : facts}
      action={
        expense_report_id ? null : (
          <Button
            variant="secondary"
            iconLeading={IconEnum.Link}
            accessibilityLabel={t('spend.label.add_to_expense_report')}
            onPress={onAddToReport}
          />
        )
      }
      onPress={open}
    />
  );
}
