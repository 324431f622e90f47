import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useRequestFiltersStore } from '@/data/requests/lists/useRequestFiltersStore';
import { renderTabBar } from '@/design-system/TabBar/TabBar';
import { renderTabPage } from '@/design-system/TabBar/TabPage';
import { tabsOptions, tabsStyle } from '@/design-system/TabBar/tabsStyle';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2List } from '@/requests/lists/RequestsV2List';
import { useRequestsReset } from '@/requests/lists/useRequestsReset';

const Tab = createMaterialTopTabNavigator();

function RequestsV2ListMyScreen() {
  useRequestsReset(QueryKeys.requests.allMyRequests());
  return <RequestsV2List isTeam={false} />;
}

function RequestsV2ListTeamScreen() {
  useRequestsReset(QueryKeys.requests.allTeamRequests());
  return <RequestsV2List isTeam />;
}

/**
 * A tab with the employee's own requests and, for those who decide on requests, one with the
 * team's.
 */
export function RequestsListTabs() {
  const { t } = useTranslation();
  const setActiveTab = useRequestFiltersStore((state) => state.setActiveTab);
  return (
    <Tab.Navigator
      style={tabsStyle}
      keyboardDismissMode="on-drag"
      tabBar={renderTabBar}
      screenLayout={renderTabPage}
      screenOptions={{ ...tabsOptions, lazy: true }}
    >
      <Tab.Screen
        name="RequestsV2ListMyScreen"
        component={RequestsV2ListMyScreen}
        options={{ tabBarLabel: t('module.requests.your_requests') }}
        listeners={{ focus: () => setActiveTab('my') }}
      />
      <Tab.Screen
        name="RequestsV2ListTeamScreen"
        component={RequestsV2ListTeamScreen}
        options={{ tabBarLabel: t('module.requests.team_requests') }}
        listeners={{ focus: () => setActiveTab('team') }}
      />
    </Tab.Navigator>
  );
}
