/*
 * Draws the options in a scroll view, a first batch at once and the rest in a later render. Each
 * chosen row reports its layout, and the first report scrolls the list there once. After mounting,
 * the group is handed to `focus.take`.
 */
import { type ComponentRef, type ReactElement, useDeferredValue, useEffect, useRef } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { appColors } from '@/design-system/palette/appColors';
import { focus } from '@/platform/focus';

type Props<Item> = {
  rows: readonly Item[];
  getKey: (item: Item, index: number) => string;
  isChosen: (item: Item) => boolean;
  renderRow: (item: Item) => ReactElement;
  isSingle?: boolean;
};

/** More can't be seen before the card has slid in. */
const FIRST_ROWS = 16;

/** The choices of a picker. It opens where something is chosen already. */
export function OptionList<Item>({
  rows,
  getKey,
  isChosen,
  renderRow,
  isSingle = true,
}: Props<Item>) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const group = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => focus.take(group.current), []);
  const hasScrolled = useRef(false);
  // With 40 rows the first render draws 16 and a deferred one draws 40. A chosen row further down
  // is laid out, and scrolled to, only then.
  const count = useDeferredValue(rows.length, FIRST_ROWS);

  const scrollTo = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A row 48 high at y 480 scrolls to 384, which leaves two rows visible above it. The flag
    // keeps later layouts, or a second chosen row, from moving the list under the user's finger.
    if (!hasScrolled.current)
      list.current?.scrollTo({ y: layout.y - layout.height * 2, animated: false });
    hasScrolled.current = true;
  };

  return (
    <ScrollView ref={list} keyboardShouldPersistTaps="handled" style={styles.list}>
      <View ref={group} role={isSingle ? 'radiogroup' : 'group'} {...focus.walk(1)}>
        {rows.slice(0, Math.max(count, FIRST_ROWS)).map((item, index) => (
          <View key={getKey(item, index)} onLayout={isChosen(item) ? scrollTo : undefined}>
            {index > 0 ? <View style={styles.divider} /> : null}
            {renderRow(item)}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  divider: { height: 1, marginHorizontal: 16, backgroundColor: appColors.BORDER },
});
