/*
 * Shows tabs in three forms: swipeable navigator tabs, segmented tabs and a button switch, with a
 * large spinner below. The navigator tabs keep their own position inside a NavigationContainer.
 * The other two share one segment state, so choosing in one moves the other.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { ActivityIndicator } from '@/design-system/ActivityIndicator/ActivityIndicator';
import { Badge } from '@/design-system/Badge/Badge';
import { ButtonSwitchControl } from '@/design-system/ButtonSwitchControl/ButtonSwitchControl';
import { SegmentedTabs } from '@/design-system/SegmentedTabs/SegmentedTabs';
import { renderTabBar } from '@/design-system/TabBar/TabBar';
import { Typography } from '@/design-system/Typography/Typography';
import { isRTL } from '@/design-system/utils/constants';
import { sample } from '../sample';

/**
 * Created once at module level: a navigator made during render would be a new component each time
 * and would lose its state.
 */
const Tab = createMaterialTopTabNavigator();
/**
 * Two short sets of names and one of seven, for a bar with few tabs and one with many. Names
 * become route names, so they must be unique within a set.
 */
const FEW = [sample('Notifications', 'الإشعارات'), sample('Announcements', 'الإعلانات')];
const MANY = [
  sample('To review', 'للمراجعة'),
  sample('My expenses', 'مصروفاتي'),
  sample('All expenses', 'كل المصروفات'),
  sample('Reports', 'التقارير'),
  sample('Business trips', 'رحلات العمل'),
  sample('Cards', 'البطاقات'),
  sample('Policies', 'السياسات'),
];

/**
 * One component serves all the tabs and prints the name of the route it was given.
 */
const Page = ({ route }: { route: { name: string } }) => (
  <Typography align="center" style={{ padding: 24 }}>
    {route.name}
  </Typography>
);
const renderBadge = () => <Badge text={3} variant="secondary" appearance="success" />;

/**
 * Each use has its own container, so the two bars move independently. Setting the document title
 * is turned off, as otherwise both containers would write to the same title on the web. Only index
 * 0 gets a badge, because any other index is truthy and yields undefined.
 */
const Tabs = ({ names }: { names: string[] }) => (
  <View style={{ height: 120, marginHorizontal: -16 }}>
    <NavigationContainer direction={isRTL ? 'rtl' : 'ltr'} documentTitle={{ enabled: false }}>
      <Tab.Navigator tabBar={renderTabBar}>
        {names.map((name, index) => (
          <Tab.Screen
            key={name}
            name={name}
            component={Page}
            options={{ tabBarBadge: index ? undefined : renderBadge }}
          />
        ))}
      </Tab.Navigator>
    </NavigationContainer>
  </View>
);

export function TabSection() {
  const [segment, setSegment] = useState(0);
  // Ids are positions, 0 and 1, matching the initial segment of 0. ButtonSwitchControl wants the
  // id under the name value, hence the second mapping below.
  const segments = FEW.map((label, id) => ({ id, label }));
  return (
    <View style={{ gap: 24 }}>
      <Tabs names={FEW} />
      <Tabs names={MANY} />
      <SegmentedTabs tabs={segments} activeTabId={segment} onChange={setSegment} />
      <View style={{ marginHorizontal: -16 }}>
        <ButtonSwitchControl
          items={segments.map(({ id, label }) => ({ value: id, label }))}
          value={segment}
          setValue={setSegment}
        />
      </View>
      <ActivityIndicator size="large" />
    </View>
  );
}
