import { StyleSheet, View } from 'react-native';
import type { EmployeeShift } from '@/data/attendance/AttendanceDayRecord';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { SkeletonOf } from '@/design-system/Skeleton/SkeletonOf';
import { ExcuseAbsence } from './ExcuseAbsence';
import type { ExcuseValues } from './ExcuseValues';

/** Sample values for the placeholder. */
const SHIFT: EmployeeShift = {
  id: 0,
  shift_start_time: '09:00 AM',
  shift_end_time: '05:00 PM',
  in_time: '09:30 AM',
  out_time: '04:30 PM',
  delay: 30,
  shortage: 30,
};

/** Placeholder for the absence, as high as its fields, while the record of the day loads. */
export function AwaitedAbsence({ excuse }: { excuse: ExcuseValues }) {
  const { theme } = useAppContext();
  // Nothing is asked about the length of a whole day.
  if (!excuse.type || excuse.type === 'full_day') return null;
  const filed = { ...excuse, minutes: 30, from: '09:00 AM', to: '05:00 PM' };
  return (
    <View style={{ backgroundColor: theme.WHITE }}>
      <SkeletonOf style={styles.grey}>
        <ExcuseAbsence excuse={excuse} set={() => {}} filed={filed} shift={SHIFT} limits={null} />
      </SkeletonOf>
    </View>
  );
}

const styles = StyleSheet.create({
  grey: { marginVertical: 20, marginHorizontal: layoutPadding },
});
