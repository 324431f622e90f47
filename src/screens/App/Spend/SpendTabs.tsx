/*
 * Puts the review list and two expense lists side by side as swipeable tabs. Both expense tabs use
 * the same component and differ in their tab name and scope. They are rendered through functions
 * because they need props from here, while the review list needs none and is passed as a
 * component.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { ExpenseScope } from '@/data/spend/spendStatuses';
import type { SpendTab } from '@/data/spend/useExpenseStore';
import { renderTabBar } from '@/design-system/TabBar/TabBar';
import { renderTabPage } from '@/design-system/TabBar/TabPage';
import { tabsOptions, tabsStyle } from '@/design-system/TabBar/tabsStyle';
import { useTranslation } from '@/i18n/useTranslation';
import { ExpensesTab } from './ExpensesTab';
import { ToReviewClaims } from './Review/ToReviewClaims';

/**
 * Created once outside the component: a new navigator at each render would remount the tabs and
 * lose their state. The tab names are the store's own, and no tab takes parameters.
 */
const Tab = createMaterialTopTabNavigator<Record<SpendTab, undefined>>();

type Props = {
  /** The last tab shows the expenses of the whole company instead of the team's. */
  hasAll: boolean;
  onCreateClaimPress: () => void;
};

/** The tabs for reviews, the employee's own expenses, and those of others. */
export function SpendTabs({ hasAll, onCreateClaimPress }: Props) {
  const { t } = useTranslation();
  // Only the scope changes with the permission. The tab is called "allExpenses" either way, so its
  // stored selection doesn't depend on it.
  const othersScope = hasAll ? ExpenseScope.ALL : ExpenseScope.MYSELF_SUBORDINATES;
  // With `lazy`, a tab is mounted when it is first opened, so lists that nobody looks at don't
  // load.
  return (
    <Tab.Navigator
      style={tabsStyle}
      keyboardDismissMode="on-drag"
      tabBar={renderTabBar}
      screenLayout={renderTabPage}
      screenOptions={{ ...tabsOptions, lazy: true }}
    >
      <Tab.Screen
        name="toReview"
        component={ToReviewClaims}
        options={{ tabBarLabel: t('spend.label.to_review') }}
      />
      <Tab.Screen name="myExpenses" options={{ tabBarLabel: t('spend.label.my_expenses') }}>
        {() => (
          <ExpensesTab
            tab="myExpenses"
            scope={ExpenseScope.MYSELF}
            onCreateClaimPress={onCreateClaimPress}
          />
        )}
      </Tab.Screen>
      <Tab.Screen name="allExpenses" options={{ tabBarLabel: t('spend.label.all_expenses') }}>
        {() => (
          <ExpensesTab
            tab="allExpenses"
            scope={othersScope}
            onCreateClaimPress={onCreateClaimPress}
          />
        )}
      </Tab.Screen>
    </Tab.Navigator>
  );
}
