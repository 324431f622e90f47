import { motion } from '@/platform/motion';

/** A `Pressable` whose style may contain transitions. Its `style` can't be a function. */
export const AnimatedPressable = motion.Pressable;
