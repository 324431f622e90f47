import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFloatingActionReturn } from '../../widgets/FloatingAction/useFloatingActionReturn';
import { TabPages } from '../../widgets/TopTabs/TabPages';
import { TabsBar } from '../../widgets/TopTabs/TabsBar';
import type { TopTabPage } from '../../widgets/TopTabs/TopTabItem';

type Props = {
  tabs: readonly TopTabPage[];
  /**
   * The list that another screen wants to open. A random number at its end makes each call a new
   * value.
   */
  paramsRequestType: string | undefined;
  /** The index of the tab that `paramsRequestType` stands for. */
  findTab: (requestType: string) => number;
  /** Called when somebody selects another tab. */
  onSelect: (index: number) => void;
};

const DELAY = 100;

/**
 * The lists of the requests tab. Both stay mounted and keep their state while the other one is
 * shown.
 */
export function RequestTabComponent({ tabs, paramsRequestType = '', findTab, onSelect }: Props) {
  const [activeIndex, setActiveIndex] = useState(0);
  const wished = findTab(paramsRequestType);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another screen may request the same tab again
  useEffect(() => {
    if (wished < 0) return;
    const timer = setTimeout(() => setActiveIndex(wished), DELAY);
    return () => clearTimeout(timer);
  }, [paramsRequestType, wished]);
  useFloatingActionReturn(activeIndex);
  function select(index: number) {
    if (index !== activeIndex) onSelect(index);
    setActiveIndex(index);
  }
  return (
    <View style={styles.screen}>
      <TabsBar tabs={tabs} activeIndex={activeIndex} onTabPress={select} scrollable={false} />
      <TabPages tabs={tabs} activeIndex={activeIndex} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, overflow: 'hidden' } });
