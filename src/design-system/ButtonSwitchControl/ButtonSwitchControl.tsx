/*
 * Draws a row of `Button`s in which the one whose value equals `value` is primary and the others
 * are secondary. It keeps no selection itself: a press calls `setValue`, and the row changes only
 * when the parent passes the new `value` back.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Button } from '../Button/Button';
import { layoutPadding } from '../layout/layoutConstants';
import { useGridStyles } from '../styles/gridStyles';
import { KeptClear } from '../Toast/KeptClear';

type Props<Value> = {
  /**
   * Values are compared with `===`, and their string forms are the React keys, so these must
   * differ: 1 and '1' in one list would collide.
   */
  items: readonly { label: string; value: Value }[];
  value?: Value;
  /**
   * Called on a press of the selected item as well.
   */
  setValue?: (value: Value) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A row of equally wide buttons of which one is selected. */
export function ButtonSwitchControl<Value>({
  items,
  value,
  setValue,
  containerStyle,
}: Props<Value>) {
  const { rowWithPaddingGap } = useGridStyles(layoutPadding, 8);
  return (
    <KeptClear style={[rowWithPaddingGap, containerStyle]}>
      {items.map((item) => (
        <Button
          key={String(item.value)}
          text={item.label}
          variant={item.value === value ? 'primary' : 'secondary'}
          accessibilityState={{ selected: item.value === value }}
          style={styles.button}
          onPress={() => setValue?.(item.value)}
        />
      ))}
    </KeptClear>
  );
}

// With the button's usual padding, texts would wrap on a small phone.
const styles = StyleSheet.create({ button: { flex: 1, paddingHorizontal: 4 } });
