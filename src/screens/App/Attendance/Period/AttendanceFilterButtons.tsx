/*
 * Draws four buttons in a row, each with a number of days and a status, that filter the attendance
 * records. The active filter lives with the caller: a press sends the button's id, or an empty
 * string if that button was already active. At most one button is active at a time.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { AttendanceRecordStats } from '@/data/attendance/AttendanceRecordsData';
import type { RecordFilter } from '@/data/attendance/recordFilters';
import { outlinedBox } from '@/design-system/layout/outlinedBox';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

type Props = {
  stats: AttendanceRecordStats | null | undefined;
  recordFilterText: RecordFilter;
  setRecordFilterText: (filter: RecordFilter) => void;
};

/**
 * The number of days with each status. A press lists only these days, and a second press all days
 * again.
 */
export function AttendanceFilterButtons({ stats, recordFilterText, setRecordFilterText }: Props) {
  const { t } = useTranslation();
  // Missing stats and missing single numbers both end up as 0, which disables the button and greys
  // its number.
  const { present, absent, incomplete, late_in, early_out } = stats ?? {};
  // The ids are the filter values and stay in English, while the labels are translated. Late
  // arrivals and early departures share one button, so 2 and 1 show as 3.
  const buttons = [
    { id: 'Present', count: present ?? 0, label: t('present') },
    { id: 'Absent', count: absent ?? 0, label: t('absent') },
    { id: 'Late In', count: (late_in ?? 0) + (early_out ?? 0), label: t('late_in_early_out') },
    { id: 'Incomplete', count: incomplete ?? 0, label: t('incomplete') },
  ] as const;
  // A button's share of the width follows the length of its label, held between 7 and 10: 6
  // letters count as 7, and 18 count as 10. Labels may contain a line break, and one space on
  // either side of it is removed so that both lines are centred properly.
  return (
    <View style={styles.row}>
      {buttons.map(({ id, count, label }) => {
        const isActive = id === recordFilterText;
        return (
          <Pressable
            key={id}
            role="button"
            aria-pressed={isActive}
            disabled={count === 0}
            onPress={() => setRecordFilterText(isActive ? '' : id)}
            style={({ pressed }) => [
              styles.button,
              { flex: Math.min(Math.max(label.length, 7), 10) },
              isActive && styles.active,
              pressed && styles.pressed,
            ]}
          >
            <Typography variant="titleMedium" appearance={count > 0 ? 'primary' : 'tertiary'}>
              {count}
            </Typography>
            <Typography
              variant="bodySmall"
              appearance="tertiary"
              align="center"
              transform="capitalize"
            >
              {label.replace(/ ?\n ?/, '\n')}
            </Typography>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  button: {
    alignItems: 'center',
    minHeight: 80,
    paddingHorizontal: 2,
    paddingVertical: 10,
    ...outlinedBox,
  },
  active: { borderColor: appColors.WATER_BLUE },
  pressed: { opacity: 0.5 },
});
