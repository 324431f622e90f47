/*
 * Lists the claims of the open report under a fixed total, and lets the viewer open or unlink
 * them. Whether a claim opens in the form, and whether it has a removal button, depends on the
 * report being editable. A removal is a named write: the list and the foot around the button
 * follow it through the shared decision settings, so the row can show a confirmation where the
 * button was.
 */
import { StyleSheet, View } from 'react-native';
import { STICKY_ROOM } from '@/components/frames/BottomStickyBlurView/BottomStickyBlurView';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { DecisionFoot } from '@/components/lists/Decisions/DecisionFoot';
import type { RowDecisions } from '@/components/lists/Decisions/useDecidedRows';
import { PagedList } from '@/components/lists/PagedList/PagedList';
import { toastFailure } from '@/components/messages/toastFailure';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { nameClaim } from '@/data/requests/decidedNames';
import { useExpenseClaimWithReport } from '@/data/spend/claimReads';
import { useRemoveExpenseClaimFromReport } from '@/data/spend/reportWrites';
import type { ExpenseClaimRecord } from '@/data/spend/SpendRecords';
import {
  getAmountText,
  getClaimAmountText,
  getCreationText,
  getDayText,
} from '@/data/spend/spendTexts';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import { SpendCard } from '../../SpendCard';
import { SpendCardSkeleton } from '../../SpendCardSkeleton';
import { CheckBadge } from '../../shared/CheckBadge';
import { useOpenReport } from './OpenReportContext';
import { ReportBanners } from './ReportBanners';
import { ReportFooter } from './ReportFooter';

/**
 * Defined outside the component, so the list gets the same object at every render.
 */
const DECISIONS: RowDecisions<ExpenseClaimRecord> = {
  // The list uses this same function for its row keys, so rows and decisions are identified by the
  // same string.
  getKey: ({ id }) => String(id),
  // The name ties a row to the writes that concern its claim.
  getName: ({ id }) => nameClaim(id),
  // A removed claim that is in the list again was put back.
  isWaiting: () => true,
  place: 'reportClaims',
};

/** The claims of a report. */
export function ExpensesTab() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { report, scope, isEditable, refetch } = useOpenReport();
  const query = useExpenseClaimWithReport({ scope, expense_report_id: report.id });
  // The report's own count comes first, because the query may not have loaded yet. Number() also
  // accepts a count given as text: "3" becomes 3. Without a count, two loaded claims give 2, and
  // before loading the result is 0, which hides the total.
  const count = Number(report.expense_claims_count ?? query.data?.length ?? 0);

  const open = ({ id, status }: ExpenseClaimRecord) => {
    // The report's editability decides here, not the status of the single claim. The return
    // prevents a second navigation to the form.
    if (!isEditable) return navigation.navigate('ExpenseClaimDetails', { claim_id: id, scope });
    navigation.navigate('ExpenseClaimsFormScreen', {
      title: t('spend.action.edit_claim'),
      claim_id: id,
      report_id: report.id,
      scope,
      claimStatus: status,
    });
  };

  // The total and the banners are outside the list, so they keep their place while it scrolls. A
  // claim without a purchase date shows its creation date with a label in front, so that the two
  // aren't mistaken for each other, and keepLeftToRight holds that date together inside
  // right-to-left text.
  return (
    <ScreenLayout topBarElement={false}>
      {count > 0 ? <Total count={count} /> : null}
      <View style={styles.banners}>
        <ReportBanners />
        {/* An empty view, so that the container's gap also separates the banners from the rows.
            Without banners there is no gap. */}
        <View />
      </View>
      <PagedList
        query={query}
        rows={query.data}
        onRefresh={refetch}
        getKey={DECISIONS.getKey}
        renderRow={(claim) => (
          <SpendCard
            date={
              claim.purchase_date
                ? getDayText(claim.purchase_date)
                : `${t('spend.label.created_on').trim()} ${keepLeftToRight(getCreationText(claim.created_at))}`
            }
            badges={<CheckBadge valid={claim.valid} compliance={claim.compliance} />}
            title={claim.merchant}
            lines={[getClaimAmountText(claim)]}
            action={isEditable ? <Removal claim={claim} /> : null}
            onPress={() => open(claim)}
          />
        )}
        decisions={DECISIONS}
        placeholder={<SpendCardSkeleton hasAction={isEditable} />}
        empty={{
          icon: IconEnum.Receipt,
          title: t('spend.label.no_expenses_yet'),
          description: t('spend.expenses.no_expenses.description'),
        }}
        contentContainerStyle={styles.list}
      />
      <ReportFooter />
    </ScreenLayout>
  );
}

/** Button that removes a claim from the report. Afterwards, a text in its place confirms that. */
function Removal({ claim: { id, merchant } }: { claim: ExpenseClaimRecord }) {
  const { t } = useTranslation();
  const { report } = useOpenReport();
  // The write is bound to one report and one claim, so every row has its own busy state, and
  // removing one claim doesn't disable the buttons of the others.
  const { mutate, isBusy } = useRemoveExpenseClaimFromReport(report.id, id, {
    onError: toastFailure,
  });
  // The button is disabled while the write is busy, so a second press can't send it again. A claim
  // without a merchant adds an empty text to the label instead of the word "undefined" or "null".
  return (
    <View style={styles.removal}>
      <DecisionFoot isLined={false}>
        <Button
          variant="secondary"
          appearance="danger"
          iconLeading={IconEnum.LinkSlash}
          accessibilityLabel={`${t('screen_reader.unlink')} ${merchant ?? ''}`}
          disabled={isBusy}
          onPress={() => void mutate()}
        />
      </DecisionFoot>
    </View>
  );
}

/** Stays while the claims scroll. */
function Total({ count }: { count: number }) {
  const { t } = useTranslation();
  // The amount is the one stored in the report, not a sum over the rows, so it doesn't depend on
  // how many claims have been loaded.
  const { requested_amount, currency } = useOpenReport().report;
  return (
    <View style={[layoutSharedStyles.alignCenter, styles.total]}>
      <Typography variant="titleLarge">{getAmountText(requested_amount, currency)}</Typography>
      <Typography variant="bodySmall" appearance="tertiary">
        {t('spend.label.sum_across_x_expenses', { count })}
      </Typography>
    </View>
  );
}

/**
 * The list's bottom padding leaves room for the footer, as in the other tabs.
 */
const styles = StyleSheet.create({
  // As high as the button, so that the card keeps its height when the text replaces the button.
  removal: { justifyContent: 'center', height: 40 },
  total: { paddingTop: 16, paddingBottom: 12 },
  list: { paddingHorizontal: layoutPadding, paddingTop: 4, paddingBottom: STICKY_ROOM },
  banners: { gap: 12, paddingHorizontal: layoutPadding },
});
