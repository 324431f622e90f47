import { StyleSheet, View } from 'react-native';
import { useMinuteTick } from '@/core/clock/clockTicks';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { getElapsedShare } from '../start/peakHours';

const MARK = 30;

type Props = { startingTime: string; endingTime: string };

/** A bar that shows how much of the shift has passed. */
export function TimeRangeBar({ startingTime, endingTime }: Props) {
  const share = getElapsedShare(startingTime, endingTime, useMinuteTick(true).toDate());
  return (
    <View style={styles.bar}>
      <View style={styles.line}>
        <View style={[styles.mark, { start: `${share * 100}%`, marginStart: -MARK * share }]} />
      </View>
      <View style={styles.times}>
        <Typography variant="bodySmall" appearance="secondary">
          {startingTime}
        </Typography>
        <Typography variant="bodySmall" appearance="secondary">
          {endingTime}
        </Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 8 },
  line: {
    height: 5,
    justifyContent: 'center',
    borderTopWidth: 1,
    borderStyle: 'dashed',
    borderColor: appColors.GRAY400,
  },
  mark: {
    position: 'absolute',
    top: -3,
    width: MARK,
    height: 5,
    borderRadius: 3,
    backgroundColor: appColors.FILL_BLUE,
  },
  times: { flexDirection: 'row', justifyContent: 'space-between' },
});
