import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Typography } from '@/design-system/Typography/Typography';
import { focus } from '@/platform/focus';

type Props = {
  /** What is chosen here, for who does not see it. */
  label: string;
  options: readonly string[];
  index: number;
  onChange: (index: number) => void;
};

export const ROW = 44;
/** Rows on each side of the chosen one. */
export const AROUND = 2;

// Each row, an empty one too, is a place to stop at; so the one in the middle is always chosen.
const EMPTY = Array.from({ length: AROUND }, (_, place) => place);

/** A column of texts that turns under the finger, the mouse or the arrow keys. */
export function Wheel({ label, options, index, onChange }: Props) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const [start] = useState({ x: 0, y: index * ROW });
  /** The row that is in the middle now, whoever brought it there. */
  const middle = useRef(-1);
  /** The row that a press has sent it to, until it arrives: further presses count from there. */
  const aim = useRef<number>(undefined);
  /** The rows that `onChange` has heard of, but `index` hasn't followed yet. */
  const told = useRef<number[]>([]);

  useEffect(() => {
    const place = told.current.indexOf(index);
    told.current = place < 0 ? [] : told.current.slice(place + 1);
    // The wheel has turned on: `index` comes after it.
    if (middle.current === index || told.current.length > 0) return;
    list.current?.scrollTo({ y: index * ROW, animated: middle.current >= 0 });
    middle.current = index;
  }, [index]);

  const turnTo = (next: number) => {
    if (!(next in options)) return;
    aim.current = next;
    list.current?.scrollTo({ y: next * ROW, animated: true });
  };
  const step = (by: number) => turnTo((aim.current ?? middle.current) + by);
  const follow = (y: number) => {
    const next = Math.min(options.length - 1, Math.max(0, Math.round(y / ROW)));
    if (next === middle.current) return;
    const target = aim.current ?? next;
    const hasTurnedAway = Math.abs(next - target) > Math.abs(middle.current - target);
    if (next === target || hasTurnedAway) aim.current = undefined;
    middle.current = next;
    told.current.push(next);
    onChange(next);
  };

  return (
    <View
      accessible
      tabIndex={0}
      accessibilityRole="adjustable"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={options.length - 1}
      aria-valuenow={index}
      aria-valuetext={options[index]}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent: { actionName } }) =>
        step(actionName === 'increment' ? 1 : -1)
      }
      {...focus.step(step)}
      style={styles.wheel}
    >
      <ScrollView
        ref={list}
        tabIndex={-1}
        contentOffset={start}
        pagingEnabled
        snapToInterval={ROW}
        decelerationRate="fast"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
      >
        {EMPTY.map((place) => (
          <View key={`before ${place}`} style={styles.row} />
        ))}
        {options.map((option, place) => (
          <Pressable
            key={option}
            tabIndex={-1}
            aria-hidden
            onPress={() => turnTo(place)}
            style={styles.row}
          >
            <Typography
              variant={place === index ? 'titleMedium' : 'bodyLarge'}
              appearance={place === index ? 'primary' : 'tertiary'}
            >
              {option}
            </Typography>
          </Pressable>
        ))}
        {EMPTY.map((place) => (
          <View key={`after ${place}`} style={styles.row} />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { height: ROW * (2 * AROUND + 1), width: 72, borderRadius: 12 },
  row: { height: ROW, alignItems: 'center', justifyContent: 'center' },
});
