/*
 * Lists the claims of a scope and narrows them by the tab's stored filters and the search text,
 * both of which go into one query. Beside the list it keeps two helpers: a watcher for a claim
 * whose receipt is still being read, and the sheet that adds a claim to a report. A row opens that
 * sheet by storing its claim and opening the sheet name made from the claim's id.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { PagedList } from '@/components/lists/PagedList/PagedList';
import { searchedListStyles } from '@/components/lists/PagedList/searchedListStyles';
import { useSheets } from '@/components/sheets/useSheets';
import { useExpenseListData } from '@/data/spend/claimReads';
import type { ExpenseClaimRecord } from '@/data/spend/SpendRecords';
import { ExpenseScope } from '@/data/spend/spendStatuses';
import { useExpenseFilters } from '@/data/spend/useExpenseFilters';
import type { ExpenseTab } from '@/data/spend/useExpenseStore';
import { isReceiptAwaited, useReceiptReading } from '@/data/spend/useReceiptReading';
import { useSpendEvent } from '@/data/spend/useSpendEvent';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useAboveTabBarThemedStyles } from '@/design-system/layout/useAboveTabBarThemedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { getEmptyList } from '../getEmptyList';
import { SpendCardSkeleton } from '../SpendCardSkeleton';
import { useListSearch } from '../useListSearch';
import { ExpenseReportBottomSheet } from './ExpenseReportBottomSheet';
import { RenderClaimList } from './RenderClaimList';

type Props = { tab: ExpenseTab; scope: ExpenseScope; onCreateClaimPress: () => void };

/** The expense claims of a scope, with the tab's filters and a search field. */
export function ExpenseClaims({ tab, scope, onCreateClaimPress }: Props) {
  const { t } = useTranslation();
  const { themedStyles } = useAboveTabBarThemedStyles();
  const sendEvent = useSpendEvent('ExpenseClaim');
  const { filters: all, isClaimFilterApplied, resetClaimFilters } = useExpenseFilters(tab);
  // The list component gets these as a JSON string, so that equal filters compare as equal even
  // when the object is a new one.
  const filters = all.claim;
  // `search` is what the query uses, while `typed` helps to choose the text of an empty list. The
  // filters' reset is handed over here, and the resulting `clear` is what an empty list offers.
  const { search, typed, clear, field } = useListSearch(resetClaimFilters);
  const query = useExpenseListData({
    scope,
    status: filters.status,
    statusAll: filters.statusAll,
    merchant: search,
    expenseFilters: { claim: filters },
  });
  // The watcher is mounted only while the screen has focus, so leaving the screen ends it and
  // coming back starts it afresh.
  const isVisited = useIsFocused();
  // Only the first waiting claim is watched. When a reload shows it as read, the next one is
  // found, and its different `key` mounts a new watcher instead of reusing the old one's state.
  const awaited = query.data?.find(isReceiptAwaited);
  // Isn't reset when the sheet closes, so the sheet stays mounted with its claim and only its
  // visibility changes.
  const [claim, setClaim] = useState<ExpenseClaimRecord>();
  const pickers = useSheets<`reports ${number}`>();

  // The effect event reads the latest `sendEvent` without being a dependency. The visit is thus
  // reported on mount, and not again when the tab, the scope or the filters change.
  const sayVisit = useEffectEvent(() => sendEvent('expense_claim_page_visit_app'));
  useEffect(() => sayVisit(), []);

  return (
    <>
      <PagedList
        query={query}
        rows={query.data}
        filters={JSON.stringify(filters)}
        getKey={({ id }) => String(id)}
        renderRow={(row) => (
          <RenderClaimList
            claimItem={row}
            scope={scope}
            onAddToReport={() => {
              // Both calls must use the same row. The sheet asks for its props under the stored
              // claim's id, so for row 31 it becomes visible only if `reports 31` is the one that
              // was opened.
              setClaim(row);
              pickers.open(`reports ${row.id}`);
            }}
          />
        )}
        placeholder={<SpendCardSkeleton hasPerson={scope === ExpenseScope.ALL} />}
        search={{ ...field, style: searchedListStyles.search }}
        empty={getEmptyList({
          t,
          typed,
          isFiltered: isClaimFilterApplied,
          onClear: clear,
          nothing: {
            icon: IconEnum.Receipt,
            title: t('spend.label.no_expenses_yet'),
            description: t('spend.my_expenses.expenses.no_expenses.description'),
            actionText: t('spend.action.create_expanse'),
            actionIcon: IconEnum.Plus,
            onAction: onCreateClaimPress,
          },
        })}
        contentContainerStyle={[
          themedStyles.aboveTabBarHorizontalPT12Grow,
          searchedListStyles.rows,
        ]}
      />
      {awaited && isVisited ? <AwaitedReceipt key={awaited.id} claimId={awaited.id} /> : null}
      {claim ? (
        <ExpenseReportBottomSheet
          // Named by claim, so that a late response doesn't close the sheet of another one.
          {...pickers.getProps(`reports ${claim.id}`)}
          claim={claim}
          scope={scope}
        />
      ) : null}
    </>
  );
}

/** Renders nothing. Reloads the list once the receipt has been read. */
function AwaitedReceipt({ claimId }: { claimId: number }) {
  // A component of its own, because a hook can't be called conditionally: mounting it starts the
  // reading and unmounting it ends it.
  useReceiptReading(claimId, { isAwaited: true, tries: 20 });
  return null;
}
