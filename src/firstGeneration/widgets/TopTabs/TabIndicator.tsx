import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { appColors } from '@/design-system/palette/appColors';
import { direction } from '@/platform/direction';
import { motion } from '@/platform/motion';
import { SLIDE_MS, type TabMeasure } from './TopTabItem';

type Props = {
  barWidth: number;
  /** Position and width of the active tab. */
  measure: TabMeasure;
  customIndicatorStyle?: StyleProp<ViewStyle>;
};

const sliding = motion.getTransition(['transform', 'width'], SLIDE_MS);

/** The line below the active tab, as wide as the tab. */
export function TabIndicator({ barWidth, measure, customIndicatorStyle }: Props) {
  const { x, width } = measure;
  // The line starts at the beginning of the bar, which is its right edge in Arabic.
  const translateX = direction.isRTL ? x + width - barWidth : x;
  return (
    <motion.View
      style={[styles.line, sliding, { width, transform: [{ translateX }] }, customIndicatorStyle]}
    />
  );
}

const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    height: 2,
    backgroundColor: appColors.PRIMARY700,
  },
});
