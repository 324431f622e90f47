/*
 * Shows a large counter with a small line below, and swaps their contents for a break. Normally
 * the worked time is large and the break time small; during a break the countdown is large and the
 * worked time small. The figures come from `useTimeTrackerCounter`.
 */
import type { Dayjs } from 'dayjs';
import { StyleSheet, View } from 'react-native';
import type { TimeTrackerState } from '@/data/timeTracker/TimeTrackerState';
import { Typography } from '@/design-system/Typography/Typography';
import { LIGHT } from '@/design-system/text/fontFamilies';
import { useTranslation } from '@/i18n/useTranslation';
import { useTimeTrackerCounter } from './useTimeTrackerCounter';

type Props = { state: TimeTrackerState; now: Dayjs; isActive: boolean };

/** The worked time or, during a break, the time left of it. */
export function TimeTrackerCardCounter({ state, now, isActive }: Props) {
  const { t } = useTranslation();
  const isOnBreak = state.status === 'on-break';
  const counter = useTimeTrackerCounter(state, isActive, now);
  const { workCounter, breakSecondsCounter, breakSecondsTime } = counter;
  // Outside a break, the value is false if no break time has been counted, and the line below
  // stays blank.
  const [label, value] = isOnBreak
    ? [`${t('label.worked_today')} `, workCounter]
    : [`${t('label.on_break')}: `, breakSecondsCounter > 0 && breakSecondsTime];
  // Red needs both a current break and an exceeded one. Without running work or a break, the
  // counter is greyed out.
  const getAppearance = () => {
    if (isOnBreak && counter.isBreakExceeded) return 'stateDanger';
    return isOnBreak || state.status === 'running' ? 'primary' : 'stateDisabled';
  };
  // The worked time steps in whenever the countdown is empty.
  return (
    <View>
      <Typography
        variant="displayMedium"
        accessibilityRole="text"
        appearance={getAppearance()}
        align="center"
        style={styles.counter}
      >
        {counter.breakSecondsCountdown || workCounter}
      </Typography>
      <View style={styles.below}>
        {value ? (
          <Typography variant="bodySmall" appearance="tertiary" align="center">
            {label}
            <Typography variant="labelSmall" appearance={null}>
              {value}
            </Typography>
          </Typography>
        ) : null}
      </View>
    </View>
  );
}

/**
 * Digits of equal width keep the centred counter from shifting as it changes.
 */
const styles = StyleSheet.create({
  counter: {
    marginTop: 8,
    fontFamily: LIGHT,
    fontSize: 48,
    lineHeight: 56,
    fontVariant: ['tabular-nums'],
  },
  // Keeps its height, so that nothing moves when a break begins or ends.
  below: { minHeight: 20, marginTop: 4 },
});
