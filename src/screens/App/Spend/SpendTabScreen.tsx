/*
 * Frames the spend area: a top bar for creating and filtering, the lists below it, and the sheets
 * that both open. Permissions decide whether there are several tabs or just the person's own
 * expenses. The tab worked out here also drives the filter count and the filter sheet, so the
 * number on the button and the sheet it opens concern the same list.
 */
import { useState } from 'react';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { TopBarButton } from '@/components/frames/ScreenLayout/TopBarButton';
import { FilterTopBarButton } from '@/components/lists/FilterOptions/FilterTopBarButton';
import { useSheets } from '@/components/sheets/useSheets';
import { getFilterCount } from '@/data/spend/filterCounts';
import { ExpenseScope } from '@/data/spend/spendStatuses';
import { useExpensePermissions } from '@/data/spend/useExpensePermissions';
import { useExpenseStore } from '@/data/spend/useExpenseStore';
import { useShownFilters } from '@/data/spend/useShownFilters';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { CreationSheets, type CreationStep } from './CreationSheets';
import { ExpensesTab } from './ExpensesTab';
import { SpendFilterSheet } from './Filters/SpendFilterSheet';
import { SpendTabs } from './SpendTabs';

/** The spend tab, with expenses and their reviews. */
export default function SpendTabScreen() {
  const { t } = useTranslation();
  const { teamExpensesAccess: hasTeam, allExpensesAccess } = useExpensePermissions();
  const selected = useExpenseStore((state) => state.currentSelectedTab);
  // The store may hold a tab that this person can't see. Without team access the selection is
  // ignored, so a stored "toReview" doesn't bring up the filters of a list that isn't on the
  // screen.
  const tab = hasTeam ? selected : 'myExpenses';
  const filterCount = getFilterCount(useShownFilters(tab).filters);
  const [isFiltering, setIsFiltering] = useState(false);
  // One set of sheets serves both ways into creation: the plus button starts at the choice of what
  // to create.
  const creation = useSheets<CreationStep>();
  // The lists skip that choice and go straight to the claim.
  const createClaim = () => creation.open('claim');

  return (
    <ScreenLayout
      hideBackButton
      topBarLabel={t('spend.module.spend')}
      topBarChildren={
        <>
          <TopBarButton
            icon={IconEnum.Plus}
            accessibilityLabel={t('spend.label.create_new')}
            onPress={() => creation.open('choice')}
          />
          <FilterTopBarButton count={filterCount} onPress={() => setIsFiltering(true)} />
        </>
      }
    >
      {hasTeam ? (
        <SpendTabs hasAll={allExpensesAccess} onCreateClaimPress={createClaim} />
      ) : (
        <ExpensesTab
          tab="myExpenses"
          scope={ExpenseScope.MYSELF}
          onCreateClaimPress={createClaim}
        />
      )}
      <SpendFilterSheet tab={tab} isVisible={isFiltering} onClose={() => setIsFiltering(false)} />
      <CreationSheets steps={creation} />
    </ScreenLayout>
  );
}
