/*
 * Lays the pages side by side in a row and shows one by shifting the whole row. The active index
 * comes from the parent; the state here only remembers where the last slide ended, to tell when
 * the row is moving.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { direction } from '@/platform/direction';
import { focus } from '@/platform/focus';
import { motion } from '@/platform/motion';
import { SLIDE_MS, type TopTabPage } from './TopTabItem';

type Props = { tabs: readonly TopTabPage[]; activeIndex: number };

const sliding = motion.getTransition(['transform'], SLIDE_MS);
const TOWARDS_END = direction.isRTL ? -1 : 1;

export function TabPages({ tabs, activeIndex }: Props) {
  const [restingIndex, setRestingIndex] = useState(activeIndex);
  // Another change of tab within the slide cancels the timer, so the row counts as resting only
  // after a full slide without a change.
  useEffect(() => {
    const timer = setTimeout(() => setRestingIndex(activeIndex), SLIDE_MS);
    return () => clearTimeout(timer);
  }, [activeIndex]);
  // Percentages refer to the row, which is as wide as one page: index 2 gives -200%, or 200% in
  // right-to-left.
  const translateX = `${-TOWARDS_END * activeIndex * 100}%`;
  // While a page slides in, it must not take presses that were meant for the previous page.
  const isMoving = restingIndex !== activeIndex;
  return (
    <motion.View
      style={[styles.row, sliding, { transform: [{ translateX }] }, isMoving && styles.moving]}
    >
      {tabs.map(({ key, component }, place) => {
        const isHidden = place !== activeIndex;
        return (
          <View
            key={key}
            role="tabpanel"
            aria-hidden={isHidden}
            style={[styles.page, focus.getFoldedStyle(isHidden, SLIDE_MS)]}
          >
            {component}
          </View>
        );
      })}
    </motion.View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },
  moving: { pointerEvents: 'none' },
  page: { width: '100%', flexShrink: 0 },
});
