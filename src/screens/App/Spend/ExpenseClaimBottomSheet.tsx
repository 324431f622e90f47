/*
 * Lets the user tick claims and attach them all to a report with one request. The list comes from
 * a searchable query, while the ticks are held apart from it as ids. Success closes the sheet; a
 * failure keeps it open with its ticks and starts a second, unsearched query, against which the
 * ticks are checked before the next attempt.
 */
import { useState } from 'react';
import { PagedList } from '@/components/lists/PagedList/PagedList';
import { toastFailure } from '@/components/messages/toastFailure';
import { SheetFooter, TitledSheet } from '@/components/sheets/TitledSheet/TitledSheet';
import { useExpenseListDraftData } from '@/data/spend/claimReads';
import { useAttachClaimsToReport } from '@/data/spend/claimWrites';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import { getRequesterId } from '@/data/spend/spendRules';
import { ExpenseScope } from '@/data/spend/spendStatuses';
import { getClaimAmountText, NOTHING } from '@/data/spend/spendTexts';
import { Button } from '@/design-system/Button/Button';
import { Checkbox } from '@/design-system/Checkbox/Checkbox';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { toggleValue } from '@/utils/collections';
import { PickerRow, PickerRowSkeleton } from './PickerRow';
import { pickerListStyles } from './pickerListStyles';
import { sayDone } from './shared/sayDone';
import { useListSearch } from './useListSearch';

type Props = { report: ExpenseReportRecord; isVisible: boolean; onClose: () => void };

/** Sheet that adds any number of claims to a report. It lists those that are in no report yet. */
export function ExpenseClaimBottomSheet({ report, isVisible, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <TitledSheet
      isTall
      isFixed
      isVisible={isVisible}
      title={t('spend.label.select_expenses_to_add')}
      onClose={onClose}
    >
      <ClaimPicker report={report} onAdded={onClose} />
    </TitledSheet>
  );
}

function ClaimPicker({ report, onAdded }: Pick<Props, 'report'> & { onAdded: () => void }) {
  const { t } = useTranslation();
  const { search, field } = useListSearch();
  // Ids outlive a search: a claim that was ticked before the search text changed stays ticked and
  // is sent, even if the list no longer shows it.
  const [chosen, setChosen] = useState<readonly number[]>([]);
  // Once set, this stays true for as long as the picker is mounted, so later attempts are checked
  // against the whole list too.
  const [hasFailed, setHasFailed] = useState(false);
  // Both queries must use the same owner. Otherwise the check after a failure would compare the
  // ticks with another person's claims and drop valid ones.
  const owner = {
    scope: ExpenseScope.MYSELF,
    requester_employee_id: getRequesterId(report),
    employee_ids: report.employee_id,
  };
  const query = useExpenseListDraftData({ ...owner, merchant: search });
  // A search also hides claims that are in no report.
  const free = useExpenseListDraftData({ ...owner, merchant: '', enabled: hasFailed });
  // The sheet is closed before the result is announced.
  const { mutate, isBusy } = useAttachClaimsToReport(report.id, {
    onSuccess: (answer) => {
      onAdded();
      sayDone(answer);
    },
    // Setting the flag enables the `free` query. The button stays disabled while that query is
    // fetching, so a retry can't go out before the answer or failure is known.
    onError: (failure) => {
      setHasFailed(true);
      toastFailure(failure);
    },
  });
  // After a failed attempt, claims that are missing in the whole list were deleted or are in a report
  // by now, perhaps in this one. Without that list, they are sent again, which does no harm.
  const isWhole = hasFailed && free.data !== undefined && !free.hasNextPage;
  // With 4, 7 and 9 ticked and only 4 and 9 in the whole list, `[4, 9]` is sent. If none is left,
  // the button is disabled. While further pages remain, a missing id proves nothing, so the ticks
  // are left unfiltered.
  const ticked = isWhole ? chosen.filter((id) => free.data?.some((one) => one.id === id)) : chosen;
  // Shared by the row and its checkbox, so that pressing either has the same effect.
  const toggle = (id: number) => setChosen(toggleValue(chosen, id));

  return (
    <>
      <PagedList
        query={query}
        rows={query.data}
        getKey={({ id }) => String(id)}
        renderRow={(claim) => (
          <PickerRow
            title={claim.merchant || NOTHING}
            detail={getClaimAmountText(claim)}
            onPress={() => toggle(claim.id)}
          >
            <Checkbox
              checked={chosen.includes(claim.id)}
              accessibilityLabel={claim.merchant || NOTHING}
              onChange={() => toggle(claim.id)}
            />
          </PickerRow>
        )}
        placeholder={<PickerRowSkeleton />}
        search={{ ...field, style: pickerListStyles.search }}
        empty={
          search
            ? { title: t('spend.empty_state.no_results') }
            : {
                icon: IconEnum.Receipt,
                title: t('spend.label.no_expenses_yet'),
                description: t('spend.description.expense_report_creation'),
              }
        }
        gap={0}
        contentContainerStyle={pickerListStyles.content}
      />
      <SheetFooter>
        <Button
          iconLeading={IconEnum.Plus}
          text={t('spend.action.add_to_report')}
          loading={isBusy}
          disabled={isBusy || (hasFailed && free.isFetching) || ticked.length === 0}
          onPress={() => mutate({ expense_claim_ids: ticked })}
        />
      </SheetFooter>
    </>
  );
}
