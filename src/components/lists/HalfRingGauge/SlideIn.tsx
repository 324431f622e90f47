import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { motion } from '@/platform/motion';

/** Animates a ring on mount: it turns into sight from below its lower edge. */
export function SlideIn({ children }: { children: ReactNode }) {
  const [isThere, setIsThere] = useState(false);
  useEffect(() => {
    // The start position has to be painted once, otherwise the transition doesn't run.
    const frame = requestAnimationFrame(() => setIsThere(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  return (
    <motion.View style={[styles.square, TRANSITION, !isThere && styles.below]}>
      {children}
    </motion.View>
  );
}

const TRANSITION = motion.getTransition(['transform'], 700);
const styles = StyleSheet.create({
  square: { width: '100%', aspectRatio: 1, transform: [{ rotate: '0deg' }] },
  below: { transform: [{ rotate: '-180deg' }] },
});
