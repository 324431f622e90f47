/*
 * Draws one step of a vertical timeline, with a dot and a connecting line on one side and the time
 * and device on the other. PunchesRecordModal stacks these entries and tells the last one to leave
 * out its line.
 */
import { StyleSheet, View } from 'react-native';
import type { AttendanceLog } from '@/data/attendance/AttendanceLog';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { ShowDeviceTypeView } from './ShowDeviceTypeView';

/** A punch in the timeline of a day. */
export function PunchEntry({ punch, isLast }: { punch: AttendanceLog; isLast: boolean }) {
  // The punch type is used directly as a key of `styles`, so the names `in` and `out` there must
  // match the data. Without a type, the dot is only an outline and the time is set in another text
  // variant.
  const { punch_type, punch_time } = punch;
  return (
    <View style={styles.entry}>
      <View style={styles.markers}>
        <View style={[styles.dot, styles[punch_type ?? 'unknown']]} />
        {isLast ? null : <View style={styles.line} />}
      </View>
      <View style={[styles.content, !isLast && styles.gap]}>
        <Typography variant={punch_type ? 'titleSmall' : 'bodyMedium'}>{punch_time}</Typography>
        <ShowDeviceTypeView punch={punch} />
      </View>
    </View>
  );
}

/**
 * The line fills the height left below the dot. The space between entries is padding inside the
 * content, not a gap outside it, so it makes the row taller and the line runs on towards the next
 * dot.
 */
const styles = StyleSheet.create({
  entry: { flexDirection: 'row', gap: 12 },
  markers: { alignItems: 'center', paddingTop: 3 },
  dot: { width: 14, height: 14, borderRadius: 7 },
  in: { backgroundColor: appColors.SUCCESS },
  out: { backgroundColor: appColors.Warning600 },
  unknown: { borderWidth: 1, borderColor: appColors.BLACK },
  line: { flex: 1, width: 1, backgroundColor: appColors.GRAY300 },
  content: { flex: 1, gap: 8 },
  gap: { paddingBottom: 24 },
});
