/*
 * Puts the details of a request into two top tabs. The parameters that the component receives as
 * props are handed to both tabs as their initial parameters, and the details tab loads the request
 * from them.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { Suspense } from 'react';
import { Loader } from '@/components/Loader/Loader';
import { renderTabBar } from '@/design-system/TabBar/TabBar';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestDetailsTab, type RequestsV2DetailsTabParams } from './RequestDetailsTab';

const Tab = createMaterialTopTabNavigator<{
  RequestsV2DetailsInfoScreen: RequestsV2DetailsTabParams;
  RequestsV2DetailsActivityScreen: RequestsV2DetailsTabParams;
}>();

const Activity = () => null;

export function RequestDetailsTabs(params: RequestsV2DetailsTabParams) {
  const { t } = useTranslation();
  // `screenLayout` puts the `Suspense` boundary inside each tab. When the details tab suspends for
  // its view, the loader replaces that tab's content and the tab bar stays usable.
  return (
    <Tab.Navigator
      tabBar={renderTabBar}
      screenLayout={({ children }) => <Suspense fallback={<Loader />}>{children}</Suspense>}
    >
      <Tab.Screen
        name="RequestsV2DetailsInfoScreen"
        component={RequestDetailsTab}
        options={{ tabBarLabel: t('label.request_details') }}
        initialParams={params}
      />
      <Tab.Screen
        name="RequestsV2DetailsActivityScreen"
        component={Activity}
        options={{ tabBarLabel: t('label.activity') }}
        initialParams={params}
      />
    </Tab.Navigator>
  );
}
