import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useFocusEffect } from '@react-navigation/native';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useRequestFiltersStore } from '@/data/requests/lists/useRequestFiltersStore';
import { renderTabBar } from '@/design-system/TabBar/TabBar';
import { renderTabPage } from '@/design-system/TabBar/TabPage';
import { tabsOptions, tabsStyle } from '@/design-system/TabBar/tabsStyle';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2List } from '@/requests/lists/RequestsV2List';
import { useRequestsReset } from '@/requests/lists/useRequestsReset';

const Tab = createMaterialTopTabNavigator();

const { setActiveTab } = useRequestFiltersStore.getState();
// Not listeners of the tabs: these miss the first focus when the script of this screen arrives after
// the press that opens it.
const openMine = () => setActiveTab('my');
const openTeams = () => setActiveTab('team');

function RequestsV2ListMyScreen() {
  useFocusEffect(openMine);
  useRequestsReset(QueryKeys.requests.allMyRequests());
  return <RequestsV2List isTeam={false} />;
}

function RequestsV2ListTeamScreen() {
  useFocusEffect(openTeams);
  useRequestsReset(QueryKeys.requests.allTeamRequests());
  return <RequestsV2List isTeam />;
}

/**
 * A tab with the employee's own requests and, for those who decide on requests, one with the
 * team's.
 */
export function RequestsListTabs() {
  const { t } = useTranslation();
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
      />
      <Tab.Screen
        name="RequestsV2ListTeamScreen"
        component={RequestsV2ListTeamScreen}
        options={{ tabBarLabel: t('module.requests.team_requests') }}
      />
    </Tab.Navigator>
  );
}
