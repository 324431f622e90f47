/*
 * Draws a row of cards that behave as one radio group. The component keeps no selection of its
 * own: a press hands the whole item to `onSelect`, and a card looks chosen only when the parent
 * passes that item back as `selected`. The focus helpers add keyboard handling to the row and to
 * each card.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Typography } from '@/design-system/Typography/Typography';
import { focus } from '@/platform/focus';

/**
 * `key` must be unique within the list, because it serves both as the React key and as the test
 * for which card is on.
 */
type Item = { key: number | string; text: string; subTitle: string };

/**
 * Generic, so that a caller with a richer item type gets that same type back in `onSelect`.
 */
type Props<Option extends Item> = {
  items: readonly Option[];
  selected?: Option;
  onSelect: (item: Option) => void;
  /**
   * Goes to each card, not to the row, and comes last in the style list, so it can override the
   * card's own look.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

/** Two choices side by side. */
export function RadioButtonHorizontalList<Option extends Item>({
  items,
  selected,
  onSelect,
  containerStyle,
}: Props<Option>) {
  const { theme } = useAppContext();
  return (
    <View role="radiogroup" style={styles.row} {...focus.walk(items.length)}>
      {items.map((item) => {
        // Compared by key, not by reference, so an item that was rebuilt on a new render stays
        // selected. Without `selected`, no card is on.
        const isOn = item.key === selected?.key;
        const color = isOn ? theme.PRIMARY600 : theme.GRAY300;
        return (
          <Pressable
            key={item.key}
            role="radio"
            aria-checked={isOn}
            aria-label={item.text}
            {...focus.pressOnSpace}
            onPress={() => onSelect(item)}
            style={({ pressed }) => [
              styles.cell,
              { borderColor: color },
              (isOn || pressed) && { backgroundColor: theme.GRAY50 },
              containerStyle,
            ]}
          >
            <View
              style={[
                styles.circle,
                { borderColor: color, backgroundColor: isOn ? theme.PRIMARY50 : theme.GRAY100 },
              ]}
            >
              {isOn ? <View style={[styles.dot, { backgroundColor: color }]} /> : null}
            </View>
            <View style={styles.texts}>
              <Typography variant="labelMedium">{item.text}</Typography>
              <Typography variant="bodySmall" appearance="tertiary">
                {item.subTitle}
              </Typography>
            </View>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  cell: { flex: 1, flexDirection: 'row', gap: 8, padding: 12, borderWidth: 1, borderRadius: 12 },
  circle: {
    width: 18,
    height: 18,
    borderWidth: 1.5,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
  texts: { flex: 1, gap: 2 },
});
