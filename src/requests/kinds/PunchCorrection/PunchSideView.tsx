/*
 * Renders the translated side of a punch as a small pill, in the colours that belong to its punch
 * type.
 */
import { StyleSheet, View } from 'react-native';
import type { AttendanceLog } from '@/data/attendance/AttendanceLog';
import { getPunchStatusColor } from '@/design-system/palette/attendanceColors';
import { Typography } from '@/design-system/Typography/Typography';

/** Whether the punch is a clock-in or a clock-out. */
export function PunchSideView({ punch }: { punch: AttendanceLog }) {
  // Either colour may be missing. The style is then `false`, which React Native ignores, and the
  // default look stays.
  const { backgroundColor, textColor } = getPunchStatusColor(punch.punch_type);
  return (
    <View style={[styles.pill, !!backgroundColor && { backgroundColor }]}>
      <Typography variant="labelSmall" style={!!textColor && { color: textColor }}>
        {punch.punch_type_i18n}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { paddingHorizontal: 10, paddingVertical: 3, borderRadius: 25 },
});
