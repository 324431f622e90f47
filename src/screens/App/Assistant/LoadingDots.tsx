/*
 * Shows a row of dots of which one at a time is lit, moving on by a timer for as long as the row
 * is mounted.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appColors } from '@/design-system/palette/appColors';
import { motion } from '@/platform/motion';

const DOTS = [0, 1, 2];
const STEP = 300;

/** Animated dots while an answer is loading. */
export function LoadingDots() {
  const [step, setStep] = useState(0);
  useEffect(() => {
    // The update works from the latest step, so one timer serves the whole life of the component.
    // The remainder wraps it: after 2 comes 3 % 3 = 0.
    const timer = setInterval(() => setStep((last) => (last + 1) % DOTS.length), STEP);
    return () => clearInterval(timer);
  }, []);
  return (
    <View role="status" aria-label="..." style={styles.dots}>
      {DOTS.map((dot) => (
        <motion.View
          key={dot}
          style={[styles.dot, motion.getTransition(['opacity'], STEP), dot === step && styles.lit]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', gap: 5, paddingVertical: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, opacity: 0.3, backgroundColor: appColors.GRAY500 },
  lit: { opacity: 1 },
});
