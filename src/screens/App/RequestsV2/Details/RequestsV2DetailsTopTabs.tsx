/*
 * Shows the open request in two top tabs, one for its details and one for its activities. The
 * navigator passes no request data on; the details screen reads the open request from context.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { renderTabBar } from '@/design-system/TabBar/TabBar';
import { tabsStyle } from '@/design-system/TabBar/tabsStyle';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsActivitiesScreen } from './Activity/RequestsV2DetailsActivitiesScreen';
import { RequestsV2DetailsInfoScreen } from './RequestsV2DetailsInfoScreen';

/**
 * Without parameters: what an earlier request left in them would outlive it. The tabs show the open
 * request.
 */
const Tab = createMaterialTopTabNavigator<{
  RequestsV2DetailsInfoScreen: undefined;
  RequestsV2DetailsActivityScreen: undefined;
}>();

export function RequestsV2DetailsTopTabs() {
  const { t } = useTranslation();
  // With `lazy`, a tab's screen is mounted when it is first visited, so the activities do no work
  // while the viewer stays on the details.
  return (
    <Tab.Navigator style={tabsStyle} tabBar={renderTabBar} screenOptions={{ lazy: true }}>
      <Tab.Screen
        name="RequestsV2DetailsInfoScreen"
        component={RequestsV2DetailsInfoScreen}
        options={{ tabBarLabel: t('label.request_details') }}
      />
      <Tab.Screen
        name="RequestsV2DetailsActivityScreen"
        component={RequestsV2DetailsActivitiesScreen}
        options={{ tabBarLabel: t('label.activity') }}
      />
    </Tab.Navigator>
  );
}
