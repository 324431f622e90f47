/*
 * Draws a small calendar leaf with the short month name on a red band and the day of the month
 * below it. It is hidden from screen readers, so the date must also be given as text nearby, as
 * LeaveCard does.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';

/** A date that looks like a page of a tear-off calendar. */
export function CalDateView({ date }: { date: string | undefined }) {
  // The fifth of March gives 'Mar', shown in capitals, and '05' with its leading zero.
  const day = dayjs(date);
  return (
    <View aria-hidden style={styles.leaf}>
      <View style={styles.band}>
        <Typography
          variant="labelSmall"
          appearance={null}
          align="center"
          transform="uppercase"
          numberOfLines={1}
          style={styles.month}
        >
          {day.format('MMM')}
        </Typography>
      </View>
      <Typography variant="titleSmall" align="center">
        {day.format('DD')}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  leaf: {
    width: 44,
    borderWidth: 1,
    borderColor: appColors.Error100,
    borderRadius: 8,
    overflow: 'hidden',
  },
  band: { backgroundColor: appColors.RED_DEFAULT },
  month: { fontSize: 10, color: appColors.WHITE },
});
