/*
 * Draws a bar whose filled part shows how far `value` has come towards `max`. The share only sets
 * the width of the fill; screen readers get `value` and `max` themselves, through properties that
 * the caller can override.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useBaseThemedStyles } from '../styles/useBaseThemedStyles';

export type ProgressBarProps = ViewProps & {
  /** From 0 to `max`. */
  value: number;
  max?: number;
};

const useProgressBarThemedStyles = () =>
  useBaseThemedStyles('ProgressBar', ({ colors, dimensions }) => {
    const bar = { height: dimensions.sys.size.xs, borderRadius: dimensions.sys.corner.full };
    return StyleSheet.create({
      track: { ...bar, overflow: 'hidden', backgroundColor: colors.sys.bg.secondary },
      filled: { ...bar, backgroundColor: colors.sys.bg.state.infoHighEmphasize },
    });
  });

export function ProgressBar({ value, max = 100, style, ...others }: ProgressBarProps) {
  const { themedStyles } = useProgressBarThemedStyles();
  // Kept between 0 and 1 so that the fill stays within the track: 30 of 120 gives 0.25, a width of
  // 25%, and 150 of 100 gives 1.
  const share = Math.min(Math.max(value / max, 0), 1);
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      aria-valuemin={0}
      aria-valuemax={max}
      aria-valuenow={value}
      {...others}
      style={[themedStyles.track, style]}
    >
      <View style={[themedStyles.filled, { width: `${share * 100}%` }]} />
    </View>
  );
}
