/*
 * Renders a dated heading and, under it, either an outlined card or the no-shift box. The status
 * label worked out from the record and the number of shifts decide between the two. Inside the
 * card, the chip, the leave text and the shifts are each derived from the same record.
 * PeriodRecords supplies a callback that already carries the date, so the button with the dots
 * passes nothing on.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import type { AttendanceTabDay } from '@/data/attendance/AttendanceRecordsData';
import { getStatusLabel } from '@/data/attendance/recordFilters';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { UXTapZone } from '@/design-system/layout/layoutConstants';
import { outlinedBox } from '@/design-system/layout/outlinedBox';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { direction } from '@/platform/direction';
import { Pressable } from '@/platform/pressable';
import { DashedBox } from '../DashedBox';
import { NoShiftBox } from '../NoShiftBox';
import { ShiftSummary } from './ShiftSummary';
import { StatusChip } from './StatusChip';

type Props = { item: AttendanceTabDay; onNewRequest: () => void };

/** One day in the list of a week or a month. */
export function ShiftRecordsCard({ item, onNewRequest }: Props) {
  const { t } = useTranslation();
  // A missing list counts as an empty one. A day that has a status but no shifts still gets a
  // card, with a dashed box in place of the shifts.
  const shifts = item.employee_shifts ?? [];
  // A label that StatusChip doesn't know leaves the chip out, but it is not empty and so still
  // selects the card.
  const status = getStatusLabel(item);
  // The translated name wins over the raw type, which goes through `String` because it need not be
  // text. If both are empty, the dashed box appears only on a day without shifts and then says
  // "unscheduled".
  const leave = item.leave_type_name_i18n || (item.leave_type ? String(item.leave_type) : '');
  return (
    <View style={styles.day}>
      <Typography variant="titleSmall">
        {dayjs(item.date).format(direction.isRTL ? 'dddd D MMM' : 'dddd MMM D')}
      </Typography>
      {status || shifts.length > 0 ? (
        <View style={styles.card}>
          <View style={styles.head}>
            <StatusChip label={status} />
            <Pressable
              role="button"
              aria-label={t('new_request')}
              hitSlop={UXTapZone}
              onPress={onNewRequest}
              style={({ pressed }) => [styles.more, pressed && styles.pressed]}
            >
              <Picture source={images.verticalDots} size={22} />
            </Pressable>
          </View>
          {leave || shifts.length === 0 ? <DashedBox text={leave || t('unscheduled')} /> : null}
          {shifts.map((shift) => (
            <ShiftSummary key={shift.id} shift={shift} />
          ))}
        </View>
      ) : (
        <NoShiftBox />
      )}
    </View>
  );
}

/**
 * The automatic start margin of `more` pushes the button to the far end of the head, even when
 * StatusChip renders nothing.
 */
const styles = StyleSheet.create({
  day: { gap: 8 },
  card: {
    gap: 8,
    padding: 12,
    ...outlinedBox,
  },
  head: { flexDirection: 'row', alignItems: 'center' },
  more: { marginStart: 'auto' },
  pressed: { opacity: 0.4 },
});
