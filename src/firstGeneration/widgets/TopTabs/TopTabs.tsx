import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { tabsStyle } from '@/design-system/TabBar/tabsStyle';
import { TabPages } from './TabPages';
import { TabsBar } from './TabsBar';
import type { TopTabPage } from './TopTabItem';

type Props = {
  tabs: readonly TopTabPage[];
  /** Makes tabs as wide as their titles, in a row that scrolls sideways. */
  scrollable?: boolean;
  /** Selects a tab from outside: the initial one, and another one whenever the value changes. */
  index?: number;
  /** Called at every selection, even of the tab that is already active. */
  activeTab?: (index: number) => void;
  activeTabLabelStyle?: StyleProp<TextStyle>;
  inactiveTabLabelStyle?: StyleProp<TextStyle>;
  customIndicatorStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * Tabs with their pages side by side. All pages are mounted. Only a press on a tab switches them,
 * not a swipe.
 */
export function TopTabs({
  tabs,
  scrollable = false,
  index,
  activeTab,
  activeTabLabelStyle,
  inactiveTabLabelStyle,
  customIndicatorStyle,
  containerStyle,
}: Props) {
  const [selected, setSelected] = useState(index ?? 0);
  const [wished, setWished] = useState(index);
  if (wished !== index) {
    setWished(index);
    if (index !== undefined) setSelected(index);
  }
  const report = useEffectEvent((place: number) => activeTab?.(place));
  useEffect(() => {
    if (index !== undefined) report(index);
  }, [index]);

  // An index without a tab shows the first page instead of none.
  const activeIndex = tabs[selected] ? selected : 0;
  const select = (place: number) => {
    setSelected(place);
    activeTab?.(place);
  };
  return (
    <View style={[styles.container, tabsStyle, containerStyle]}>
      <TabsBar
        tabs={tabs}
        activeIndex={activeIndex}
        onTabPress={select}
        scrollable={scrollable}
        activeTabLabelStyle={activeTabLabelStyle}
        inactiveTabLabelStyle={inactiveTabLabelStyle}
        customIndicatorStyle={customIndicatorStyle}
      />
      <TabPages tabs={tabs} activeIndex={activeIndex} />
    </View>
  );
}

const styles = StyleSheet.create({ container: { flex: 1, overflow: 'hidden' } });
