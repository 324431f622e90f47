/*
 * Lets the user pick a number by dragging a thumb along a track. Touching the thumb stores where
 * the finger and the thumb were, moves are measured from there, and letting go ends the drag. The
 * thumb follows the finger from the component's own state, while the parent hears of changes less
 * often. Outside a drag, a changed value from the parent replaces the shown one.
 */
import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewProps } from 'react-native';
import { useBaseThemedStyles } from '../styles/useBaseThemedStyles';
import { getDirectedValue, HIT_SLOP } from '../utils/constants';
import { getSliderAccessibilityLabel, getValueAt, keepInRange } from './sliderValue';

const REPORT_EVERY_MS = 100;
/** A movement of fewer points is a tap. */
const STARTS_AT = 3;

export type SliderProps = ViewProps & {
  min?: number;
  max?: number;
  step?: number;
  value?: number;
  defaultValue?: number;
  disabled?: boolean;
  /** Called at most ten times a second while the thumb is dragged. */
  onChange?: (value: number) => void;
  onSlidingComplete?: (value: number) => void;
};

const useSliderThemedStyles = () =>
  useBaseThemedStyles('Slider', ({ colors: { sys: colors }, dimensions: { sys: dimensions } }) => {
    // The thumb sits at the end of the range, and a negative margin of half its side centers it on
    // that end: a side of 16 sticks out by 8.
    const side = dimensions.size.s;
    const borderRadius = dimensions.corner.full;
    return StyleSheet.create({
      track: { borderRadius, height: dimensions.size.xs, backgroundColor: colors.bg.secondary },
      range: {
        borderRadius,
        height: '100%',
        alignItems: 'flex-end',
        justifyContent: 'center',
        backgroundColor: colors.bg.state.infoHighEmphasize,
      },
      rangeDisabled: { backgroundColor: colors.bg.secondary },
      thumb: {
        width: side,
        height: side,
        borderRadius,
        borderWidth: 1,
        backgroundColor: colors.bg.primary,
        borderColor: colors.border.primary,
        marginEnd: -side / 2,
      },
      thumbHeld: {
        boxShadow: [{ offsetX: 0, offsetY: 0, spreadDistance: 3, color: '#528BFFBF' }],
      },
      thumbDisabled: {
        backgroundColor: colors.bg.secondary,
        borderColor: colors.border.secondary,
      },
    });
  });

export function Slider({
  min = 0,
  max = 100,
  step = 1,
  value,
  defaultValue,
  disabled = false,
  onChange,
  onSlidingComplete,
  accessibilityLabel,
  onLayout,
  style,
  ...others
}: SliderProps) {
  const { themedStyles } = useSliderThemedStyles();
  const range = { min, max, step };
  // Without `value` and `defaultValue`, the slider starts at `max`. Values outside the range are
  // clamped, so 120 becomes 100 with the default limits.
  const given = keepInRange(value ?? defaultValue ?? max, range);
  const [width, setWidth] = useState(0);
  // `given` is the outside value that `shown` was last based on. Comparing it with the current one
  // reveals a change from outside, without an effect.
  const [own, setOwn] = useState({ given, shown: given });
  const [start, setStart] = useState<{ x: number; share: number } | null>(null);
  // A time of 0 lets the first movement of a drag be reported at once.
  const reported = useRef({ value: given, at: 0 });
  // A ref, because moves and the release must see the change immediately, not after the next
  // render.
  const isDragged = useRef(false);
  const { shown } = own;
  // While the thumb is dragged, a new value from outside is ignored.
  if (own.given !== given && !start) setOwn({ given, shown: given });

  const report = (next: number) => {
    reported.current = { value: next, at: Date.now() };
    onChange?.(next);
  };
  const move = (event: GestureResponderEvent) => {
    if (!start) return;
    const moved = event.nativeEvent.pageX - start.x;
    // Once the threshold is passed, the drag goes on even if the finger returns to where it
    // started.
    if (Math.abs(moved) >= STARTS_AT) isDragged.current = true;
    if (!isDragged.current) return;
    // Counted from the share at the touch, so the thumb doesn't jump to the finger. On a track 200
    // wide from 0 to 100, a directed movement of 30 from the middle gives 0.5 + 0.15, which is 65.
    const next = getValueAt(start.share + getDirectedValue(moved) / width, range);
    // `given` stays as it was before the drag, so a value that the parent changed meanwhile takes
    // effect after the release.
    setOwn({ ...own, shown: next });
    if (Date.now() - reported.current.at >= REPORT_EVERY_MS) report(next);
  };
  // Also runs when the gesture is taken away, so that the thumb isn't left held. After a mere tap,
  // neither callback is called.
  const release = () => {
    setStart(null);
    if (isDragged.current) {
      // `onChange` is throttled: without this last call, a parent that controls `value` would move
      // the thumb back.
      if (reported.current.value !== shown) report(shown);
      onSlidingComplete?.(shown);
    }
    isDragged.current = false;
  };

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={accessibilityLabel ?? getSliderAccessibilityLabel(given, min, max)}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={shown}
      {...others}
      onLayout={(event) => {
        // The measured width turns finger movements into shares of the track, so it is stored even
        // when the caller has its own handler.
        onLayout?.(event);
        setWidth(event.nativeEvent.layout.width);
      }}
      style={[themedStyles.track, style]}
    >
      <View
        style={[
          themedStyles.range,
          disabled && themedStyles.rangeDisabled,
          { width: `${((shown - min) / (max - min)) * 100}%` },
        ]}
      >
        <View
          hitSlop={HIT_SLOP}
          onStartShouldSetResponder={() => !disabled}
          onResponderTerminationRequest={() => false}
          onResponderGrant={(event) => {
            setStart({ x: event.nativeEvent.pageX, share: (shown - min) / (max - min) });
          }}
          onResponderMove={move}
          onResponderRelease={release}
          onResponderTerminate={release}
          style={[
            themedStyles.thumb,
            start && themedStyles.thumbHeld,
            disabled && themedStyles.thumbDisabled,
          ]}
        />
      </View>
    </View>
  );
}
