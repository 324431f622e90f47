import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import { hasReportStatus } from '@/data/spend/spendRules';
import { ReportStatus } from '@/data/spend/spendStatuses';
import { Badge } from '@/design-system/Badge/Badge';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { renderTabBar } from '@/design-system/TabBar/TabBar';
import { tabsStyle } from '@/design-system/TabBar/tabsStyle';
import { useTranslation } from '@/i18n/useTranslation';
import { ActivityTab } from './ActivityTab';
import { DetailsTab } from './DetailsTab';
import { ExpensesTab } from './ExpensesTab';
import { useOpenReport } from './OpenReportContext';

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
function getMark({ valid, expense_claims_aggregations: claims }: ExpenseReportRecord) {
  if (valid?.value !== true) {
    return () => <Badge appearance="danger" iconLeading={IconEnum.CircleExclamation} />;
  }
  if (!claims?.non_compliant_count && !claims?.manually_adjusted_claims) return undefined;
  return () => <Badge appearance="warning" iconLeading={IconEnum.TriangleExclamation} />;
}

export function ReportTabs() {
  const { t } = useTranslation();
  const { report } = useOpenReport();
  const tabBarBadge = getMark(report);
  return (
    <Tab.Navigator
      style={tabsStyle}
      keyboardDismissMode="on-drag"
      tabBar={renderTabBar}
      screenOptions={{ lazy: true }}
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
