import { motion } from '@/platform/motion';

/** A pressable area whose style may hold transitions; it takes no style function. */
export const AnimatedPressable = motion.Pressable;
