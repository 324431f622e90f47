import { type ComponentRef, type ReactElement, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { lazyView } from '@/core/loading/lazyView';
import { h } from '@/design-system/layout/screenShare';
import { focus } from '@/platform/focus';
import { ScreenFallback } from '../../frames/ScreenFallback/ScreenFallback';
import { Divider } from './Divider';

export type OptionListProps<Item> = {
  rows: readonly Item[];
  /** Number of rows without a search. */
  count?: number;
  getKey: (item: Item, index: number) => string;
  /** A long list opens at this item. */
  isChosen: (item: Item) => boolean;
  renderRow: (item: Item) => ReactElement;
  isSingle?: boolean;
};

const SHORT = 30;

const LongList = lazyView(
  async () => ({ default: (await import('./LongList')).LongList }),
  ScreenFallback,
);

/** The options of a picker. */
export function OptionList<Item>(props: OptionListProps<Item>) {
  const { rows, count = rows.length, getKey, renderRow, isSingle = true } = props;
  // Decided once: a search with few results must not replace the long list by the short one.
  const [isLong] = useState(count > SHORT);
  const group = useRef<ComponentRef<typeof View>>(null);
  const takeFocus = () => focus.take(group.current);
  // `LongList` has no rows yet and calls `takeFocus` itself when it has.
  useEffect(() => focus.take(group.current), []);
  return (
    <View
      ref={group}
      role={isSingle ? 'radiogroup' : 'group'}
      {...focus.walk(1)}
      style={isLong ? styles.long : styles.short}
    >
      {isLong ? (
        <LongList {...(props as OptionListProps<unknown>)} onLoad={takeFocus} />
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled">
          {rows.map((item, index) => (
            <View key={getKey(item, index)}>
              {index > 0 ? <Divider /> : null}
              {renderRow(item)}
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  short: { flexShrink: 1 },
  long: { flexShrink: 1, height: h(55) },
});
