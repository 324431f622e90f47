import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BELOW_TOP_BAR } from '../layout/topBarSizes';
import { type Band, findFreePlace } from './findFreePlace';
import { getKeptParts } from './keptParts';
import { ToastItem } from './ToastItem';
import { addViewport, useToastsOf } from './toastQueue';

const GAP = 8;
/**
 * Distance from the edges of the safe area: below the top bar, and above a footer with two rows of
 * buttons.
 */
const OFFSETS = { top: BELOW_TOP_BAR, bottom: 128 };

/**
 * Interval in ms at which the free space is measured, because screens and sheets may open and close
 * while a toast is shown.
 */
const LOOKS_EVERY_MS = 150;

/** The first position below `top` at which toasts cover no `KeptClear` view. */
function useFreePlace(top: number, isNeeded: boolean): number {
  const [place, setPlace] = useState(top);
  useEffect(() => {
    if (!isNeeded) return undefined;
    const look = () => {
      const bands: Band[] = [];
      for (const part of getKeptParts()) part((band) => bands.push(band));
      // In a browser, `measureInWindow` calls back asynchronously.
      setTimeout(() => setPlace(findFreePlace(top, bands)));
    };
    look();
    const timer = setInterval(look, LOOKS_EVERY_MS);
    return () => clearInterval(timer);
  }, [top, isNeeded]);
  return place;
}

/**
 * Renders the toasts. It is mounted after the navigator, and in every `Modal`, which covers the
 * navigator. Only the one mounted last shows them.
 */
export function ToastViewport() {
  const [viewport] = useState(() => Symbol('viewport'));
  const toasts = useToastsOf(viewport);
  useEffect(() => addViewport(viewport), [viewport]);
  const insets = useSafeAreaInsets();
  const places = {
    top: useFreePlace(insets.top + OFFSETS.top, toasts.length > 0),
    bottom: insets.bottom + OFFSETS.bottom,
  };
  return (['top', 'bottom'] as const).map((position) => (
    <View key={position} style={[styles.place, { [position]: places[position] }]}>
      {toasts
        .filter((toast) => toast.position === position)
        .map((toast) => (
          <ToastItem key={toast.key} toast={toast} />
        ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    start: 0,
    end: 0,
    gap: GAP,
    zIndex: 1000,
    pointerEvents: 'box-none',
  },
});
