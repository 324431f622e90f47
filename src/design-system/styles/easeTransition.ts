import type { ViewStyle } from 'react-native';
import { motion } from '@/platform/motion';

/** For the views of `motion`: these properties pass smoothly to each new value. */
export const easeTransition = (duration: number, ...properties: (keyof ViewStyle)[]) =>
  motion.getTransition(properties, duration);
