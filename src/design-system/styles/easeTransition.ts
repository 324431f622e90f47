import type { ViewStyle } from 'react-native';
import { motion } from '@/platform/motion';

/** Animates changes of these style properties, for the views of `motion`. */
export const easeTransition = (duration: number, ...properties: (keyof ViewStyle)[]) =>
  motion.getTransition(properties, duration);
