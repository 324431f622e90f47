/*
 * Lets the user mark one draft report and attach a claim to it, or create a report named after the
 * search text when the search finds none. The mark is held as an id and looked up again in the
 * current rows, and only a report found there can be used. Success closes the sheet and then
 * announces the result; a failure shows a toast and leaves the sheet and the mark as they were.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PagedList } from '@/components/lists/PagedList/PagedList';
import { ExpenseAlertBanner } from '@/components/messages/ExpenseAlertBanner/ExpenseAlertBanner';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { toastFailure } from '@/components/messages/toastFailure';
import { SheetFooter, TitledSheet } from '@/components/sheets/TitledSheet/TitledSheet';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useAddToReportExpenseClaim } from '@/data/spend/claimWrites';
import { useExpenseDraftReportListData } from '@/data/spend/reportReads';
import type { ExpenseClaimRecord } from '@/data/spend/SpendRecords';
import { canJoinNewReport } from '@/data/spend/spendRules';
import type { ExpenseScope } from '@/data/spend/spendStatuses';
import { getAmountText, getClaimCount, joinFacts, NOTHING } from '@/data/spend/spendTexts';
import { useSpendEvent } from '@/data/spend/useSpendEvent';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Radio } from '@/design-system/Radio/Radio';
import { useTranslation } from '@/i18n/useTranslation';
import { PickerRow, PickerRowSkeleton } from '../PickerRow';
import { pickerListStyles } from '../pickerListStyles';
import { sayDone } from '../shared/sayDone';
import { useNewReport } from '../shared/useNewReport';
import { useListSearch } from '../useListSearch';

type Props = {
  claim: ExpenseClaimRecord;
  scope: ExpenseScope;
  isVisible: boolean;
  onClose: () => void;
};

/** Sheet that adds a claim to one of its owner's draft reports, or to a new one. */
export function ExpenseReportBottomSheet({ claim, scope, isVisible, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <TitledSheet
      isTall
      isFixed
      isVisible={isVisible}
      title={t('spend.label.add_to_expense_report')}
      onClose={onClose}
    >
      {claim.valid?.value ? null : (
        <ExpenseAlertBanner
          status="info"
          message={t(
            'spend.expense_claim.my_expense_claims.modal.add_to_report.banner.incomplete_claim',
          )}
          style={styles.banner}
        />
      )}
      <ReportPicker claim={claim} scope={scope} onAdded={onClose} />
    </TitledSheet>
  );
}

/**
 * `onAdded` is the sheet's own `onClose`, called once the claim has been attached.
 */
type PickerProps = Pick<Props, 'claim' | 'scope'> & { onAdded: () => void };

function ReportPicker({ claim, scope, onAdded }: PickerProps) {
  const { t } = useTranslation();
  const userId = useCurrentUser((user) => user?.id);
  const sendEvent = useSpendEvent('ExpenseClaim');
  const { search, field } = useListSearch();
  // One id at most, since a claim is added to a single report here; marking another replaces it.
  const [chosen, setChosen] = useState<number>();
  // The reports are narrowed to the claim's employee and requester, not to the current user. A
  // requester of `null` becomes `undefined`, so the parameter counts as not given.
  const query = useExpenseDraftReportListData({
    scope,
    employee_ids: claim.employee_id,
    requester_employee_id: claim.requester_employee_id ?? undefined,
    title: search,
  });
  // A search may hide the marked report, to which nothing may be added then.
  const marked = query.data?.find(({ id }) => id === chosen);
  // Separate from `addition`: creating has its own busy flag, which shows the loading modal, while
  // attaching shows its progress in the button.
  const { create, isCreating } = useNewReport(scope, { page: 'ExpenseClaim', list: query });
  const addition = useAddToReportExpenseClaim(claim.id, {
    onSuccess: (answer) => {
      onAdded();
      sayDone(answer);
    },
    onError: toastFailure,
  });
  // The event is sent before the request, so it counts attempts, including those that fail.
  const add = () => {
    if (!marked) return;
    sendEvent('expense_claim_report_attach_list_app');
    addition.mutate({ report_id: marked.id });
  };
  // Empty if the claim may not join a new report or nothing was searched. Spreading an empty
  // string adds no properties, so the empty list then shows its title without a button. With
  // "Berlin trip" searched and nothing found, the button offers a report of that name.
  const newTitle = canJoinNewReport(claim, userId) ? search : '';

  return (
    <>
      <PagedList
        query={query}
        rows={query.data}
        getKey={({ id }) => String(id)}
        renderRow={({ id, title, expense_claims_count, requested_amount, currency }) => (
          <PickerRow
            title={title || NOTHING}
            detail={joinFacts([
              t('spend.label.claim_count', { count: getClaimCount({ expense_claims_count }) }),
              getAmountText(requested_amount, currency),
            ])}
            onPress={() => setChosen(id)}
          >
            <Radio
              checked={chosen === id}
              accessibilityLabel={title || NOTHING}
              onChange={() => setChosen(id)}
            />
          </PickerRow>
        )}
        placeholder={<PickerRowSkeleton />}
        search={{ ...field, style: pickerListStyles.search }}
        empty={{
          title: t('spend.empty_state.no_results'),
          ...(newTitle && {
            actionIcon: IconEnum.Plus,
            actionText: t('spend.expense_claim.my_expense_claims.modal.add_report.new_report', {
              report_type: newTitle,
            }),
            // Creates the report under exactly the text that the button shows.
            onAction: () => create(newTitle),
          }),
        }}
        gap={0}
        contentContainerStyle={pickerListStyles.content}
      />
      <SheetFooter>
        <Button
          text={t('spend.action.add_to_the_report')}
          loading={addition.isBusy}
          disabled={addition.isBusy || !marked}
          onPress={add}
        />
      </SheetFooter>
      <LoadingModal loading={isCreating} />
    </>
  );
}

/**
 * Indents the banner by the usual layout padding and sets it apart from the search field below.
 */
const styles = StyleSheet.create({
  banner: { marginHorizontal: layoutPadding, marginBottom: 16 },
});
