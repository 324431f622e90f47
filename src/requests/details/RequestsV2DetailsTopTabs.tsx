/*
 * Splits a request's screen into a tab with details, whose content the caller supplies, and a tab
 * with its activity. Both labels have defaults that a caller can override with other translation
 * keys.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ComponentType } from 'react';
import { renderTabBar } from '@/design-system/TabBar/TabBar';
import { renderTabPage } from '@/design-system/TabBar/TabPage';
import { tabsOptions, tabsStyle } from '@/design-system/TabBar/tabsStyle';
import type { TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsActivitiesScreen } from './Activity/RequestsV2DetailsActivitiesScreen';

/**
 * The tabs have no route parameters, which would keep the values of an earlier request. They read
 * the open request from its context.
 */
const Tab = createMaterialTopTabNavigator<{
  /**
   * These names have to match those of the `Tab.Screen` elements below.
   */
  RequestsV2DetailsInfoScreen: undefined;
  RequestsV2DetailsActivityScreen: undefined;
}>();

type Props = {
  /** Content of the first tab. */
  InfoScreen: ComponentType;
  infoLabel?: TranslationKey;
  activityLabel?: TranslationKey;
};

/**
 * `InfoScreen` has to be the same component on each render, so define it outside of the caller's
 * render function. The navigator would treat a new function as another component and mount the tab
 * again, which loses its state. With `lazy`, the activity tab is first rendered when someone opens
 * it.
 */
export function RequestsV2DetailsTopTabs({
  InfoScreen,
  infoLabel = 'label.request_details',
  activityLabel = 'label.activity',
}: Props) {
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
        name="RequestsV2DetailsInfoScreen"
        component={InfoScreen}
        options={{ tabBarLabel: t(infoLabel) }}
      />
      <Tab.Screen
        name="RequestsV2DetailsActivityScreen"
        component={RequestsV2DetailsActivitiesScreen}
        options={{ tabBarLabel: t(activityLabel) }}
      />
    </Tab.Navigator>
  );
}
