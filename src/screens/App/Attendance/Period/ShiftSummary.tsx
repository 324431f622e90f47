/*
 * Draws a coloured bar with the hours of a shift and a row with the in time, an arrow, the out
 * time and the worked time. The bar takes its colours from the shift, while the marks over the two
 * times take theirs from the punch status through getBorderColor. Missing values become
 * placeholders, so the row keeps its three parts whatever the record contains.
 */
import { StyleSheet, View } from 'react-native';
import type { AttendanceShiftRecord } from '@/data/attendance/AttendanceRecordsData';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { getColors } from '@/design-system/palette/attendanceColors';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { direction } from '@/platform/direction';
import { minutes_to_hhmm } from '@/utils/durations';
import { getShiftSpan } from '../getShiftLine';
import { getBorderColor } from './getBorderColor';

/** The hours of a shift, and below them the punches and the worked time. */
export function ShiftSummary({ shift }: { shift: AttendanceShiftRecord }) {
  const { t, tText } = useTranslation();
  const { theme } = useAppContext();
  // The first colour fills the bar and the second one its narrow stripe at the start.
  const { backgroundColor, leftShiftColor } = getColors(shift.color);
  // One style object serves both time boxes, so their marks have the same colour. It is built on
  // each render because the colour depends on the shift and the theme.
  const mark = { backgroundColor: getBorderColor(shift, theme) };
  // Either time may be absent or have an empty value, and "--" is then shown. A worked time of
  // zero or none skips minutes_to_hhmm and is written as "00" with the translated unit; 480, for
  // example, goes through the function.
  const { in_time, out_time, worked_duration } = shift;
  return (
    <>
      <View style={[styles.shift, { backgroundColor }]}>
        <View style={[styles.stripe, { backgroundColor: leftShiftColor }]} />
        <Typography variant="labelSmall" style={styles.hours}>
          {shift.shift_start_time ? getShiftSpan(shift) : ''}
        </Typography>
      </View>
      <View style={styles.row}>
        <View style={styles.time}>
          <View style={[styles.mark, mark]} />
          <Typography variant="labelSmall">{in_time?.value || '--'}</Typography>
        </View>
        <Picture
          source={images.rightArrow}
          size={16}
          color={theme.DEFAULT_GRAY}
          style={direction.isRTL && styles.turned}
        />
        <View style={styles.time}>
          <View style={[styles.mark, mark]} />
          <Typography variant="labelSmall">{tText(out_time?.value ?? '') || '--'}</Typography>
        </View>
        <View style={styles.worked}>
          <Picture source={images.clock} size={14} color={theme.GRAY500} />
          <Typography
            variant="labelSmall"
            appearance="secondary"
            numberOfLines={2}
            style={layoutSharedStyles.flexShrink}
          >
            {worked_duration ? minutes_to_hhmm(worked_duration).trim() : `00 ${t('hrs')}`}
          </Typography>
        </View>
      </View>
    </>
  );
}

/**
 * The mark lies absolutely at the top of its time box, 4 high, and the box's top padding of 10
 * leaves 6 between it and the text. `overflow: 'hidden'` cuts the mark and the stripe to the
 * rounded corners of their boxes. The stripe has no height of its own because the row stretches it
 * to the height of the bar.
 */
const styles = StyleSheet.create({
  shift: { flexDirection: 'row', minHeight: 28, borderRadius: 6, overflow: 'hidden' },
  stripe: { width: 4 },
  hours: { alignSelf: 'center', marginHorizontal: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  time: {
    flex: 1,
    alignItems: 'center',
    paddingTop: 10,
    paddingBottom: 6,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: appColors.Gray25,
  },
  mark: { position: 'absolute', top: 0, start: 0, end: 0, height: 4 },
  turned: { transform: [{ rotate: '180deg' }] },
  worked: {
    flex: 1.3,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
});
