/*
 * Lays out the tabs in a row and draws the line below the active one. Each tab reports its
 * position and width after layout, and the row reports its own width; both are kept in state here
 * and handed to the indicator. The selection itself belongs to the parent, which gets the index of
 * a pressed tab.
 */
import { useState } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Strip } from '@/components/lists/Strip/Strip';
import { appColors } from '@/design-system/palette/appColors';
import { Tab } from './Tab';
import { TabIndicator } from './TabIndicator';
import type { TabMeasure, TopTabItem } from './TopTabItem';

type Props = {
  tabs: readonly TopTabItem[];
  activeIndex: number;
  onTabPress: (index: number) => void;
  scrollable: boolean;
  activeTabLabelStyle?: StyleProp<TextStyle>;
  inactiveTabLabelStyle?: StyleProp<TextStyle>;
  customIndicatorStyle?: StyleProp<ViewStyle>;
};

export function TabsBar({
  tabs,
  activeIndex,
  onTabPress,
  scrollable,
  activeTabLabelStyle,
  inactiveTabLabelStyle,
  customIndicatorStyle,
}: Props) {
  // Undefined until the first layout. The indicator waits for this width and for the measure of
  // the active tab, so it does not start from a wrong place.
  const [barWidth, setBarWidth] = useState<number>();
  const [measures, setMeasures] = useState<Partial<Record<number, TabMeasure>>>({});
  const measure = (key: number, { nativeEvent }: LayoutChangeEvent) => {
    const { x, width } = nativeEvent.layout;
    // Several tabs can report before the next render. Building on the last state keeps the
    // measures of the others.
    setMeasures((last) => ({ ...last, [key]: { x, width } }));
  };
  // Undefined when there are no tabs. Measures are stored by the tab's `key`, not by its index, so
  // the active tab has to be looked up first.
  const activeTab = tabs[activeIndex];
  const activeMeasure = activeTab && measures[activeTab.key];

  const row = (
    <View
      role="tablist"
      onLayout={({ nativeEvent }) => setBarWidth(nativeEvent.layout.width)}
      style={[styles.row, scrollable && styles.scrollableRow]}
    >
      {tabs.map((item, index) => (
        <Tab
          key={item.key}
          item={item}
          isActive={index === activeIndex}
          onPress={() => onTabPress(index)}
          onLayout={(event) => measure(item.key, event)}
          scrollable={scrollable}
          labelStyle={index === activeIndex ? activeTabLabelStyle : inactiveTabLabelStyle}
        />
      ))}
      {barWidth && activeMeasure ? (
        <TabIndicator
          barWidth={barWidth}
          measure={activeMeasure}
          customIndicatorStyle={customIndicatorStyle}
        />
      ) : null}
    </View>
  );
  return (
    <View style={styles.bar}>
      {scrollable ? <Strip contentContainerStyle={styles.content}>{row}</Strip> : row}
    </View>
  );
}

/**
 * In a scrolling bar the content is at least as wide as the screen area, so a few short tabs
 * spread evenly over it, while many make it wider and scroll.
 */
const styles = StyleSheet.create({
  bar: { height: 50, borderBottomWidth: 1, borderBottomColor: appColors.BORDER },
  content: { minWidth: '100%' },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  scrollableRow: { justifyContent: 'space-evenly' },
});
