/*
 * Runs one pulse for the placeholders below it and counts how many are mounted. `useSkeletonStyle`
 * adds its component to the count on mounting and removes it on unmounting. With two placeholders,
 * the first starts the pulse and the second joins it; it stops when the count is back at 0.
 */
import {
  createContext,
  type PropsWithChildren,
  use,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { motion } from '@/platform/motion';
import { useBaseDesignTokens } from '../theme/TokenProvider';

type SkeletonContextValue = {
  animatedStyle: ReturnType<typeof motion.usePulse>['style'];
  registerSkeleton: () => void;
  unregisterSkeleton: () => void;
};

const SkeletonContext = createContext<SkeletonContextValue | null>(null);

/**
 * One animation for all placeholders, so that they pulse together. It runs only while one is
 * mounted.
 */
export function SkeletonProvider({ children }: PropsWithChildren) {
  const { start, end } = useBaseDesignTokens().tokens.colors.comp.skeleton.bg;
  const pulse = motion.usePulse(start, end);
  // A ref, so counting doesn't render again, and the handlers of an earlier render still share the
  // same count.
  const shown = useRef(0);

  const registerSkeleton = () => {
    shown.current += 1;
    if (shown.current === 1) pulse.start();
    else pulse.join();
  };
  const unregisterSkeleton = () => {
    shown.current = Math.max(0, shown.current - 1);
    if (shown.current === 0) pulse.stop();
  };

  return (
    <SkeletonContext value={{ animatedStyle: pulse.style, registerSkeleton, unregisterSkeleton }}>
      {children}
    </SkeletonContext>
  );
}

export function useSkeletonStyle() {
  const context = use(SkeletonContext);
  if (!context) throw new Error('useSkeleton must be used within a SkeletonProvider');
  // The provider makes a new context value whenever it renders. Keeping the first one stops the
  // effect from unregistering and registering again each time.
  const [first] = useState(context);
  useLayoutEffect(() => {
    first.registerSkeleton();
    return first.unregisterSkeleton;
  }, [first]);
  // Taken from the current context, not from `first`, so that a changed style gets through.
  return context.animatedStyle;
}
