import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ToastItem } from './ToastItem';
import { useToasts } from './toastQueue';

const GAP = 8;
/** The tab bar floats below. */
const OFFSETS = { top: GAP, bottom: 80 };

/** Stands once in the client, after its navigator: toasts are drawn only here. */
export function ToastViewport() {
  const toasts = useToasts();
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
