/*
 * Lays out the open report as swipeable tabs for its details, its expenses and, once it is no
 * longer a draft, its activity. The report comes from the shared context, and one badge computed
 * from its validity and claim totals is put on the first two tabs.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import { hasReportStatus } from '@/data/spend/spendRules';
import { ReportStatus } from '@/data/spend/spendStatuses';
import { Badge } from '@/design-system/Badge/Badge';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { renderTabBar } from '@/design-system/TabBar/TabBar';
import { renderTabPage } from '@/design-system/TabBar/TabPage';
import { tabsOptions, tabsStyle } from '@/design-system/TabBar/tabsStyle';
import type { Translate } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { ActivityTab } from './ActivityTab';
import { DetailsTab } from './DetailsTab';
import { ExpensesTab } from './ExpensesTab';
import { useOpenReport } from './OpenReportContext';

/**
 * The keys must equal the `name` of the screens below, as `useReportSubmission` also navigates by
 * them. `undefined` means that a tab takes no params.
 */
export type ReportTabParams = {
  DetailsTab: undefined;
  ExpensesTab: undefined;
  ActivityTab: undefined;
};

const Tab = createMaterialTopTabNavigator<ReportTabParams>();

/**
 * Marks the tabs that explain a problem of the report: red when it prevents sending, yellow
 * otherwise.
 */
function getMark(report: ExpenseReportRecord, t: Translate) {
  const { valid, compliance, expense_claims_aggregations: claims } = report;
  // A missing verdict counts as invalid: `undefined !== true`, so the mark is red until the report
  // is explicitly valid.
  const isInvalid = valid?.value !== true;
  // No mark for a valid report whose counts are both 0 or missing. With `valid.value` true and 2
  // non-compliant claims, it goes on to a yellow badge labelled by `compliance`.
  if (!isInvalid && !claims?.non_compliant_count && !claims?.manually_adjusted_claims) {
    return undefined;
  }
  const label = (isInvalid ? valid : compliance)?.tag_i18n || t('spend.label.needs_attention');
  // The navigator's `tabBarBadge` option expects a function that returns the element, not the
  // element itself.
  return () => (
    <Badge
      // The label is a part of the tab's accessible name.
      accessible={false}
      accessibilityLabel={label}
      appearance={isInvalid ? 'danger' : 'warning'}
      iconLeading={isInvalid ? IconEnum.CircleExclamation : IconEnum.TriangleExclamation}
    />
  );
}

export function ReportTabs() {
  const { t } = useTranslation();
  const { report } = useOpenReport();
  const tabBarBadge = getMark(report, t);
  // With `lazy`, a tab's page is first rendered when it is visited. The activity tab isn't
  // registered for a draft, so code that navigates to it must not assume that it exists.
  return (
    <Tab.Navigator
      style={tabsStyle}
      keyboardDismissMode="on-drag"
      tabBar={renderTabBar}
      screenLayout={renderTabPage}
      screenOptions={{ ...tabsOptions, lazy: true }}
    >
      <Tab.Screen
        name="DetailsTab"
        component={DetailsTab}
        options={{ tabBarLabel: t('spend.label.details'), tabBarBadge }}
      />
      <Tab.Screen
        name="ExpensesTab"
        component={ExpensesTab}
        options={{ tabBarLabel: t('spend.label.expenses'), tabBarBadge }}
      />
      {hasReportStatus(report, ReportStatus.DRAFT) ? null : (
        <Tab.Screen
          name="ActivityTab"
          component={ActivityTab}
          options={{ tabBarLabel: t('spend.label.activity') }}
        />
      )}
    </Tab.Navigator>
  );
}
