import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Typography } from '@/design-system/Typography/Typography';
import { focus } from '@/platform/focus';

type Props = {
  /** Label for screen readers. */
  label: string;
  options: readonly string[];
  index: number;
  onChange: (index: number) => void;
};

export const ROW = 44;
/** Rows on each side of the chosen one. */
export const AROUND = 2;

// Empty rows before and after the options, so that the first and the last one can reach the middle.
const EMPTY = Array.from({ length: AROUND }, (_, place) => place);

/**
 * A column of options that is turned by touch, mouse or arrow keys. The one in the middle is
 * chosen.
 */
export function Wheel({ label, options, index, onChange }: Props) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const [start] = useState({ x: 0, y: index * ROW });
  /** The row in the middle, whether it was scrolled there by the user or by the effect below. */
  const middle = useRef(-1);
  /** The row to which a press is scrolling the wheel. Further key presses count from this row. */
  const aim = useRef<number>(undefined);
  /** Rows that were passed to `onChange`, but haven't come back as `index` yet. */
  const told = useRef<number[]>([]);

  useEffect(() => {
    const place = told.current.indexOf(index);
    told.current = place < 0 ? [] : told.current.slice(place + 1);
    // The wheel has already turned further than `index`, which must not scroll it back.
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
