import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BELOW_TOP_BAR } from '../layout/topBarSizes';
import { ToastItem } from './ToastItem';
import { addViewport, useToastsOf } from './toastQueue';

const GAP = 8;
/** Free of the top bar, and of a footer with two rows of buttons. */
const OFFSETS = { top: BELOW_TOP_BAR, bottom: 128 };

/** Stands after the navigator, and in windows that cover it. The one mounted last draws the toasts. */
export function ToastViewport() {
  const [viewport] = useState(() => Symbol('viewport'));
  const toasts = useToastsOf(viewport);
  useEffect(() => addViewport(viewport), [viewport]);
  const insets = useSafeAreaInsets();
  return (['top', 'bottom'] as const).map((position) => (
    <View
      key={position}
      style={[styles.place, { [position]: insets[position] + OFFSETS[position] }]}
    >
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
