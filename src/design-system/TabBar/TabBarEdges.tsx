/*
 * Draws a gradient strip 32 points wide at each end of the tab bar. Both strips stay mounted and
 * only their opacity changes, so the transition runs when they appear and when they disappear. The
 * strip at the end named by `edge` is transparent; with null both show.
 */
import { StyleSheet, View } from 'react-native';
import { motion } from '@/platform/motion';
import { LinearGradient } from '../images/LinearGradient';
import { easeTransition } from '../styles/easeTransition';
import { isRTL } from '../utils/constants';
import type { TabEdge } from './tabGeometry';

const FADE = easeTransition(200, 'opacity');
const styles = StyleSheet.create({
  edge: { position: 'absolute', top: 0, bottom: 0, width: 32 },
  start: { start: 0 },
  end: { end: 0 },
  fill: { flex: 1 },
});

type Props = { edge: TabEdge; color: string };

/** Fades the tab bar out at the ends where more tabs can be scrolled into view. */
export function TabBarEdges({ edge, color }: Props) {
  // The gradient runs from left to right, while the strips are placed by start and end. In a
  // right-to-left layout the leading strip is on the right and takes `toStart`, which is opaque
  // there. Appending `00` for zero alpha needs a color written with six hex digits.
  const toEnd = [color, `${color}00`] as const;
  const toStart = [`${color}00`, color] as const;
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      {(['leading', 'trailing'] as const).map((side) => (
        <motion.View
          key={side}
          style={[
            FADE,
            styles.edge,
            side === 'leading' ? styles.start : styles.end,
            { opacity: edge === side ? 0 : 1 },
          ]}
        >
          <LinearGradient
            colors={(side === 'leading') === isRTL ? toStart : toEnd}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={styles.fill}
          />
        </motion.View>
      ))}
    </View>
  );
}
