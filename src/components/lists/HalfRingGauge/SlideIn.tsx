import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { motion } from '@/platform/motion';

/** Turns a ring from below its edge into sight. */
export function SlideIn({ children }: { children: ReactNode }) {
  const [isThere, setIsThere] = useState(false);
  useEffect(() => {
    // Without a frame painted there, the transition has no start.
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
