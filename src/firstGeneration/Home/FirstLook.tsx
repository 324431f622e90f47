import { type PropsWithChildren, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePunchRestrictionQuery } from '@/data/punch/punchRestrictionApi';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { focus } from '@/platform/focus';
import { IsCoveredContext } from '../widgets/IsCoveredContext';
import { useHomeHeightsStore } from '../widgets/useHomeHeightsStore';
import { useAwaitedReturn } from './useAwaitedReturn';

/** Sections lay themselves out while they load, but can be neither pressed nor focused. */
const UNSEEN = [{ opacity: 0, pointerEvents: 'none' } as const, focus.getFoldedStyle(true, 0)];

/**
 * Milliseconds. After this time the sections are shown even if they are still loading, so that the
 * employee can punch.
 */
const PATIENCE = 4000;

/**
 * True on the first start while the uppermost cards load. On later starts their heights are known
 * from the last one.
 */
function useIsAwaited(): boolean {
  const [isNew, setIsNew] = useState(() => !useHomeHeightsStore.getState().attendance);
  const workReturn = useAwaitedReturn();
  const punch = usePunchRestrictionQuery();
  const isPunchAwaited = punch.isLoading && punch.failureCount === 0;
  const isAwaited = isNew && (workReturn.isAwaited || isPunchAwaited);
  useEffect(() => {
    if (!isAwaited) return setIsNew(false);
    const timer = setTimeout(() => setIsNew(false), PATIENCE);
    return () => clearTimeout(timer);
  }, [isAwaited]);
  return isAwaited;
}

/**
 * On the very first start, placeholders cover home until its uppermost cards have loaded, because
 * these would push down everything below them.
 */
export function FirstLook({ children }: PropsWithChildren) {
  const isAwaited = useIsAwaited();
  return (
    <View>
      <View
        aria-hidden={isAwaited}
        importantForAccessibility={isAwaited ? 'no-hide-descendants' : 'auto'}
        style={[styles.sections, isAwaited && UNSEEN]}
      >
        <IsCoveredContext value={isAwaited}>{children}</IsCoveredContext>
      </View>
      {isAwaited ? (
        <View style={styles.cover}>
          <Skeleton borderRadius="m" style={styles.name} />
          <Skeleton borderRadius="l" style={styles.punch} />
          <Skeleton borderRadius="m" style={styles.shortcuts} />
          <Skeleton borderRadius="l" style={styles.requests} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { gap: 20 },
  cover: { ...StyleSheet.absoluteFill, gap: 20, paddingHorizontal: 16 },
  name: { width: '55%', height: 56 },
  punch: { height: 240 },
  shortcuts: { height: 72 },
  requests: { height: 286 },
});
